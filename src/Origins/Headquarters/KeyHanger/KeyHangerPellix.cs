using Corvanta.Look.Cast;
using Corvanta.ProgressionSystem.Schema;

namespace Corvanta.ProgressionSystem.LostCompass;

/// <summary>Pellix pops up beside the key and says where it leads.</summary>
public sealed class KeyHangerPellix : Component
{
    const float Size = 1.25f;
    const float Below = 5;

    static readonly SoundTable lines = SoundTable.Named("KeyHangerAudio.AudioArray");
    static readonly Vector2 besideTheKey = Screen.Spot(1350, 1170);
    static readonly Vector2 left = Screen.Spot(215, 1170);

    readonly SoundSource voice = new();
    Actor pellix = null!;

    public static Asset[] Needs => [Pellix.Front, lines];

    /// <summary>Nothing to see has been earned: he stays away.</summary>
    public Story ShowKeyHangerPellix(Reward? reward)
    {
        var (line, motion, place) = reward?.Name switch
        {
            nameof(Reward.Location) => (0, "cheer", left),
            nameof(Reward.Story) => (1, "point", besideTheKey),
            nameof(Reward.Pet) => (2, "surprise", besideTheKey),
            _ => (-1, "", default),
        };
        if (line < 0)
            yield break;
        yield return Wait.For(PopIn(place));
        pellix.Play(motion);
        yield return voice.Play(lines.Entries[line]);
        yield return Wait.Seconds(0.3f);
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        pellix = Object.Put("Pellix", new Actor(Pellix.Front) { Voice = voice });
        pellix.Object.LocalScale = new Vector3(Size, Size, 1);
        pellix.Object.IsOn = false;
    }

    Story PopIn(Vector2 place)
    {
        pellix.Object.IsOn = true;
        pellix.Object.Position = new Vector3(place - Vector2.UnitY * Below, 0);
        yield return pellix.MoveYTo(place.Y, 0.5f).Eased(Ease.OutBack);
    }
}
