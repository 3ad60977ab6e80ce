namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Plays the tables of the room and of Robin. They fall silent with its object.</summary>
public sealed class AudioObject : Component
{
    static readonly AudioDB<HomeroomAudioDB.NAME> room = new();
    static readonly AudioDB<PellixRobinAudioDB.NAME> robin = new();

    public static Asset[] Needs => [room, robin, PellixRobinAudio.Words];

    public static AudioObject? instance => Theatre.Keep<State>().Newest.OrNone();

    public SoundSource Dialogue { get; } = new();

    protected override void OnCreated()
    {
        Theatre.Keep<State>().Newest = this;
        Array.ForEach(Needs, Object.Hold);
        Object.Add(Dialogue);
        Object.Put("Room", new AudioTool.AudioHandler(room));
        Object.Put("Robin", new AudioTool.AudioHandler(robin));
    }

    sealed class State
    {
        public AudioObject? Newest { get; set; }
    }
}
