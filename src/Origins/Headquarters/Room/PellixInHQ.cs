using Corvanta.Look.Cast;

namespace Corvanta.HQ;

/// <summary>Pellix pops up at the front of the room, and has something to say about wherever the child has been.</summary>
public sealed class PellixInHQ : Component
{
    const float Size = 1.3f;
    const float Below = 5;
    const float MovingSeconds = 0.45f;

    static readonly SoundTable dialogs = SoundTable.Named($"{nameof(PellixInHQ)}._dialogs");
    static readonly string[] gestures = ["wave", "cheer", "point"];

    readonly SoundSource voice = new();
    Actor pellix = null!;

    public static Asset[] Needs => [Pellix.Front, dialogs];

    public bool IsTalking => voice.IsPlaying;

    public Beat PopIn() => pellix.MoveYTo(0, MovingSeconds, local: true).Eased(Ease.OutBack);

    public Beat PopOut() => pellix.MoveYTo(-Below, MovingSeconds, local: true).Eased(Ease.InBack);

    /// <summary>Over when he has finished.</summary>
    public Beat PlayDialog(string name)
    {
        pellix.Play(Chance.Pick(gestures));
        return voice.Play(dialogs[name]);
    }

    /// <summary>A line that is not his usual one.</summary>
    public Beat Say(SoundEntry line)
    {
        pellix.Play("point");
        return voice.Play(line);
    }

    /// <summary>Something in the room calls, and he has seen it.</summary>
    public void Notice()
    {
        if (!IsTalking)
            pellix.Play(Chance.Pick(gestures));
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        pellix = Object.Put("Pellix", new Actor(Pellix.Front) { Voice = voice }, new Vector2(0, -Below));
        pellix.Object.LocalScale = new Vector3(Size, Size, 1);
        pellix.Object.Add(new BoxCollider(2, 3) { Offset = new(0, 1.4f) });
        pellix.Object.Add(new Tappable()).Tapped.Add(() => pellix.Play("hop"));
    }
}
