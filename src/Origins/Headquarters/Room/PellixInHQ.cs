using Corvanta.Look.Cast;

namespace Corvanta.HQ;

/// <summary>
/// Pellix pops up at the front of a room, has something to say about it or about wherever the child has been, and calls a
/// child that does nothing.
/// </summary>
/// <param name="isDiscreet">
/// Here the child does as it likes: he calls nobody who is busy, leaves it alone twice as long after his first call, and
/// says each call once. Then the things only show themselves.
/// </param>
public sealed class PellixInHQ(bool isDiscreet = false) : Component, ITimeOutHost
{
    const float Size = 1.3f;
    const float Below = 5;
    const float MovingSeconds = 0.45f;
    const float SecondsBetweenRemarks = 6;
    const float RoomForTheHand = 6.5f;

    static readonly SoundTable dialogs = SoundTable.Named($"{nameof(PellixInHQ)}._dialogs");
    static readonly SoundTable calls = SoundTable.Named($"{nameof(PellixInHQ)}.calls");
    static readonly SoundTable[] smallTalk =
    [
        .. new[] { "FunnyDialogues", "PersonalityDialogues", "TheMissionDialogues" }.Select(topic =>
            SoundTable.Named($"PellixOnWorldScreenData.{topic}")
        ),
    ];
    static readonly string[] gestures = ["wave", "cheer", "point"];

    readonly SoundSource voice = new();
    bool isHere;
    Actor pellix = null!;
    FUEHand hand = null!;
    readonly Silence silence = new() { CallsWhoPlays = !isDiscreet };
    readonly List<SoundEntry> told = [];
    readonly HashSet<string> called = [];
    bool isNight;
    (string Call, double Time) remark;

    public static Asset[] Needs => [Pellix.Front, FUEHand.Template, dialogs, calls, .. smallTalk];

    bool ITimeOutHost.TimeOutCanBeShown => !voice.IsPlaying;

    public Beat PopIn()
    {
        isHere = true;
        return pellix.MoveYTo(0, MovingSeconds, local: true).Eased(Ease.OutBack);
    }

    public Beat PopOut()
    {
        isHere = false;
        voice.Stop();
        hand.Hide();
        return pellix.MoveYTo(-Below, MovingSeconds, local: true).Eased(Ease.InBack);
    }

    /// <summary>Over when he has finished.</summary>
    public Beat PlayDialog(string name) => Say(dialogs[name]);

    /// <summary>He calls the child to that thing, at once.</summary>
    public Beat Say(string call) => Say(calls[call]);

    /// <summary>A line that is not his usual one.</summary>
    public Beat Say(SoundEntry line)
    {
        pellix.Play(Chance.Pick(gestures));
        return voice.Play(line);
    }

    // He is the one who brings the night.
    void ITimeOutHost.MakeWay()
    {
        isNight = true;
        PopOut();
    }

    /// <summary>An answer to a tap, unless he has left, is talking or has just said the same.</summary>
    public void Remark(string call)
    {
        if (!isHere || voice.IsPlaying || remark.Call == call && Clock.Time - remark.Time < SecondsBetweenRemarks)
            return;
        remark = (call, Clock.Time);
        Say(calls[call]);
    }

    /// <summary>
    /// Each time the child has done nothing for a while, or the same for long, the next of these shows itself, and he says
    /// what it is. After three calls without an answer they only show themselves, now and then, until the next touch. They
    /// are counted anew in each round. Never over.
    /// </summary>
    public Story Call(params IEnumerable<(string Name, Action Show)> things)
    {
        // While the child was in the next room, nobody called it here.
        silence.BeginAnew();
        using var rounds = Rounds().GetEnumerator();
        while (true)
        {
            yield return silence.Lasts(share: isDiscreet && called.Count > 0 && silence.MaySpeak ? 2 : 1);
            silence.Note();
            yield return Wait.While(() => isNight || Countdown.IsTooLateToInvite);
            // Only now: what there is to call for may have changed meanwhile.
            rounds.MoveNext();
            var (name, show) = rounds.Current;
            show();
            if (silence.MaySpeak && (called.Add(name) || !isDiscreet))
                yield return Say(calls[name]);
        }

        IEnumerable<(string Name, Action Show)> Rounds()
        {
            while (true)
                foreach (var thing in things)
                    yield return thing;
        }
    }

    /// <summary>There is something new to see: he leaves the child time to look, and has a call for it again.</summary>
    public void LetLook()
    {
        silence.BeginAnew();
        called.Clear();
    }

    /// <summary>The hand shows where to tap.</summary>
    public void PointAt(IPlaced thing)
    {
        hand.Tap(thing, at: thing.Object.GetInChildren<Collider>()?.Bounds.Centre);
        // At the right edge, only a left hand has room.
        hand.Object.LocalScale = new Vector3(hand.Object.Position.X > RoomForTheHand ? -1 : 1, 1, 1);
    }

    protected override void OnCreated()
    {
        Object.Add(voice);
        Object.Add(silence);
        pellix = Object.Put("Pellix", new Actor(Pellix.Front) { Voice = voice }, new Vector2(0, -Below));
        pellix.Object.LocalScale = new Vector3(Size, Size, 1);
        pellix.Object.Add(new BoxCollider(2, 3) { Offset = new(0, 1.4f) });
        pellix.Object.Add(new Tappable()).Tapped.Add(Chat);
        hand = FUEHand.Create();
        hand.Speaks = false;
    }

    protected override void Update()
    {
        if (Input.PressBegan && hand.IsShowing)
            hand.Hide();
    }

    // A joke, or something about himself. Each is told once before any comes again.
    void Chat()
    {
        pellix.Play("hop");
        if (voice.IsPlaying)
            return;
        var topics = smallTalk.SelectMany(topic => topic.Entries).ToList();
        if (told.Count == topics.Count)
            told.Clear();
        var line = Chance.Pick([.. topics.Except(told)]);
        told.Add(line);
        voice.Play(line);
    }
}
