using Corvanta.Look.Cast;

namespace Corvanta.HQ;

/// <summary>
/// Pellix pops up at the front of a room, has something to say about it or about wherever the child has been, and calls a
/// child that does nothing.
/// </summary>
public sealed class PellixInHQ : Component
{
    const float Size = 1.3f;
    const float Below = 5;
    const float MovingSeconds = 0.45f;
    const float SecondsBetweenCalls = 8;
    const float SecondsBetweenRemarks = 20;
    const float LongestPlay = 40;

    // Who is told again and again stops listening.
    const int TurnsToAWord = 3;

    static readonly SoundTable dialogs = SoundTable.Named($"{nameof(PellixInHQ)}._dialogs");
    static readonly SoundTable calls = SoundTable.Named($"{nameof(PellixInHQ)}.calls");
    static readonly string[] gestures = ["wave", "cheer", "point"];

    readonly SoundSource voice = new();
    Actor pellix = null!;
    FUEHand hand = null!;
    double lastBusy;
    (string Call, double Time) remark;

    public static Asset[] Needs => [Pellix.Front, FUEHand.Template, dialogs, calls];

    public Beat PopIn() => pellix.MoveYTo(0, MovingSeconds, local: true).Eased(Ease.OutBack);

    public Beat PopOut()
    {
        voice.Stop();
        hand.Hide();
        return pellix.MoveYTo(-Below, MovingSeconds, local: true).Eased(Ease.InBack);
    }

    /// <summary>Over when he has finished.</summary>
    public Beat PlayDialog(string name) => Say(dialogs[name]);

    /// <summary>A line that is not his usual one.</summary>
    public Beat Say(SoundEntry line)
    {
        pellix.Play(Chance.Pick(gestures));
        return voice.Play(line);
    }

    /// <summary>An answer to a tap, unless he is talking or has just said the same.</summary>
    public void Remark(string call)
    {
        if (voice.IsPlaying || remark.Call == call && Clock.Time - remark.Time < SecondsBetweenRemarks)
            return;
        remark = (call, Clock.Time);
        Say(calls[call]);
    }

    /// <summary>
    /// Each time the child has done nothing for a while, or the same for long, the next of these shows itself, and he says
    /// what it is; later only now and then. They are counted anew in each round. Never over.
    /// </summary>
    public Story Call(params IEnumerable<(string Name, Action Show)> things)
    {
        for (var (round, turn) = (0, 0); ; round++)
            foreach (var (name, show) in things)
            {
                var latest = Clock.Time + LongestPlay;
                yield return Wait.Until(() =>
                    Clock.Time - lastBusy >= SecondsBetweenCalls || Clock.Time >= latest && !voice.IsPlaying
                );
                lastBusy = Clock.Time;
                show();
                if (round == 0 || ++turn % TurnsToAWord == 0)
                    yield return Say(calls[name]);
            }
    }

    /// <summary>The hand shows where to tap.</summary>
    public void PointAt(IPlaced thing) => hand.Tap(thing, at: thing.Object.GetInChildren<Collider>()?.Bounds.Centre);

    protected override void OnCreated()
    {
        Object.Add(voice);
        pellix = Object.Put("Pellix", new Actor(Pellix.Front) { Voice = voice }, new Vector2(0, -Below));
        pellix.Object.LocalScale = new Vector3(Size, Size, 1);
        pellix.Object.Add(new BoxCollider(2, 3) { Offset = new(0, 1.4f) });
        pellix.Object.Add(new Tappable()).Tapped.Add(() => pellix.Play("hop"));
        hand = FUEHand.Create();
        hand.Speaks = false;
    }

    protected override void Update()
    {
        if (voice.IsPlaying || Input.IsPressed)
            lastBusy = Clock.Time;
        if (Input.PressBegan && hand.IsShowing)
            hand.Hide();
    }
}
