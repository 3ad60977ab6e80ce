namespace Corvanta.WorldScreens.VCT;

/// <summary>A figure with lines that a <see cref="PersistentFSM"/> can ask for by their names.</summary>
public sealed class CharacterWithDialogs(params DialogData[] _dialogs) : Component
{
    public DialogData? GetDialogData(string name) => Array.Find(_dialogs, dialog => dialog.Name == name);

    /// <summary>On its own sound source and animator; it may lack either.</summary>
    public void PlayDialog(string name)
    {
        var dialog =
            GetDialogData(name)
            ?? throw new InvalidOperationException($"Dialog {name} not found in character {Object.Name}");
        if (dialog.AudioClip != null)
            Object.Get<SoundSource>()?.Play(dialog.AudioClip);
        if (dialog.AnimationTrigger != "")
            Object.Get<Animator>()?.Fire(dialog.AnimationTrigger);
    }
}

public sealed record DialogData(string Name, string AnimationTrigger, SoundClip? AudioClip);
