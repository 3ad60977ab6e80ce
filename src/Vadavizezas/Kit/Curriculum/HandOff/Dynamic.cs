namespace Corvanta.Vadavizeza.Curriculum;

/// <summary>One list of a game's data. A view of another kind than it holds fails; all views of nothing are none.</summary>
public sealed class Dynamic(object? val, string method)
{
    public object? val = val;

    /// <summary>The key that it stands under.</summary>
    public string method = method;

    public List<string>? List_Text => (List<string>?)val;
    public List<string>? List_TextOrder => List_Text;
    public List<List<string>>? List_List_Text => (List<List<string>>?)val;
    public List<SoundClip>? List_Audio => (List<SoundClip>?)val;
    public List<SoundClip>? List_AudioOrder => List_Audio;
    public List<SoundClip>? List_AudioWord => List_Audio;
    public List<List<SoundClip>>? List_List_Audio => (List<List<SoundClip>>?)val;
    public List<Sprite>? List_Image => (List<Sprite>?)val;
    public List<List<Sprite>>? List_List_Image => (List<List<Sprite>>?)val;
    public List<List<string>>? List_Color => List_List_Text;
    public List<List<List<string>>>? List_List_Color => (List<List<List<string>>>?)val;
    public (ImageAudioText, ImageAudioText) PeachData => ((ImageAudioText, ImageAudioText))val!;

    public void SetData(object? value) => val = value;
}
