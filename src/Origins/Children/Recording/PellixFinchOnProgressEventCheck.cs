using Corvanta.Look.Cast;

namespace Corvanta.ProgressionSystem.Impl;

/// <summary>Pellix pops up from below the screen and sends the child to other activities.</summary>
public sealed class PellixFinchOnProgressEventCheck(Vector2 standing) : Component
{
    const float Size = 1.6f;
    const float Hidden = 6;
    const float MovingSeconds = 0.45f;

    readonly SoundSource voice = new();
    Actor pellix = null!;

    public static Asset[] Needs => [Pellix.Front, Lines];

    static SoundTable Lines { get; } =
        SoundTable.Named($"{nameof(PellixFinchOnProgressEventCheck)}._tryOtherActivitiesDialogueSet");

    /// <summary>Ends at once while he is there already.</summary>
    public Story TryOtherActivitiesDialogue()
    {
        if (pellix.Object.IsOn)
            yield break;
        pellix.Object.IsOn = true;
        yield return pellix.MoveYTo(standing.Y, MovingSeconds).Eased(Ease.OutBack);
        pellix.Play("wave");
        yield return voice.Play(Chance.Pick(Lines.Entries));
        yield return pellix.MoveYTo(standing.Y - Hidden, MovingSeconds).Eased(Ease.InBack);
        pellix.Object.IsOn = false;
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        pellix = Object.Put("Pellix", new Actor(Pellix.Front) { Voice = voice }, standing - new Vector2(0, Hidden));
        pellix.Object.LocalScale = new Vector3(Size, Size, 1);
        pellix.Object.IsOn = false;
    }
}
