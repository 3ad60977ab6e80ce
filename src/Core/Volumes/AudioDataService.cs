/*
 * Holds one AudioData record, loaded once at construction, with an entry for each child. The
 * setters and the removal of a deleted child wait for that load, change the shared record and save
 * it whole. The getters do not wait.
 */
namespace Corvanta.Services.AudioData;

/// <summary>Keeps the <see cref="AudioData"/> through the data service.</summary>
public sealed class AudioDataService : IAudioDataService
{
    readonly IDataService _dataService = ModuleRegistry.Instance.GetModule<IDataService>();
    readonly IUserDataService _userDataService;
    readonly Task<AudioData> _audioData;

    public AudioDataService(IUserDataService userDataService)
    {
        _userDataService = userDataService;
        _audioData = _dataService.Load<AudioData>();
        Traces.Deleted += childId => Forget(childId).Forget(this);
    }

    public float GetSfxVolume() => Current().SfxVolume;

    public float GetMusicVolume() => Current().MusicVolume;

    public void SetMusicVolume(float volume) => Change(entry => entry.MusicVolume = volume).Forget(this);

    public void SetSfxVolume(float volume) => Change(entry => entry.SfxVolume = volume).Forget(this);

    /// <summary>
    /// Until the load has succeeded, or while no child plays, this gives a fresh entry with both
    /// volumes at 1 that belongs to no record, so changes to it would be lost.
    /// </summary>
    ChildAudioData Current() =>
        _audioData.IsCompletedSuccessfully && _userDataService.CurrentChild is { } child
            ? EntryOf(child, _audioData.Result)
            : new ChildAudioData();

    async Task Change(Action<ChildAudioData> change)
    {
        // The child is picked before the wait, so the volume goes to whoever was playing when it
        // was set, even if another child takes over meanwhile.
        if (_userDataService.CurrentChild is not { } child)
            return;
        var record = await _audioData;
        change(EntryOf(child, record));
        await _dataService.Save(record);
    }

    async Task Forget(string childId)
    {
        var record = await _audioData;
        // Without a list the count is null, which is not above 0, so nothing is saved.
        if (record.ChildAudioDatas?.RemoveAll(entry => entry?.ChildId == childId) > 0)
            await _dataService.Save(record);
    }

    /// <summary>
    /// Finds the child's entry or adds and saves a new one, so even reading a volume can write.
    /// </summary>
    ChildAudioData EntryOf(ChildProfileData child, AudioData record)
    {
        var entries = record.ChildAudioDatas ??= [];
        if (entries.Find(entry => entry?.ChildId == child.profID) is { } known)
            return known;
        entries.Add(new ChildAudioData { ChildId = child.profID });
        _dataService.Save(record).Forget(this);
        return entries[^1];
    }
}
