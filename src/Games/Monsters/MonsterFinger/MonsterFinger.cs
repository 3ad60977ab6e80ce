using Corvanta.Games.Monsters.MonsterFingerGame.Shows;
using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame;

/// <summary>Hands sleep in a monster's wardrobe or in an alien's pots. The child wakes them, finger by finger.</summary>
[Scene("Monster Finger", Skin.MONSTER)]
[Scene("Alien Finger", Skin.ALIENS)]
[NeedsLesson]
public sealed partial class MonsterFinger(Skin skin)
    : MiniGame(new AudioDB<Sounds>(), skin == Skin.MONSTER ? Colour.Lilac : Colour.Leaf)
{
    readonly HandLook look = HandLook.Of(skin);
    readonly LetterColours colours = new();
    readonly List<Hand> hands = [];
    List<Question> questions = [];
    Camera view = null!;
    Performer host = null!;
    Hand? chosen;
    bool hasTapped;

    protected override IEnumerable<Asset> Needs => [.. look.Needs, .. look.Troupe.Needs, ShowPaper.Sheet];

    protected override void Cast()
    {
        view = Put("Camera", new Camera());
        view.Object.Tag = Camera.MainTag;
        var scenery = Put("Scenery", Sparkling(Sounds.handTap)).Object;
        look.PutScenery(scenery);
        host = new Performer(look.Troupe.Folk[0]);
    }

    public override IEnumerable<Question> Taught => questions;

    /// <summary>It is answered with the last tap, and only then does the last finger say who it is.</summary>
    public override Question? AskedNow => base.AskedNow ?? (chosen is { IsOpen: false } hand ? hand.Question : null);

    // No tap is wrong.
    protected override float? Share(Question question) => null;

    protected override void Learn(Lesson lesson)
    {
        colours.Take(lesson.Colours);
        var playable = lesson.Questions.Where(question => question.Parts.Count is > 0 and <= HandLook.MostFingers);
        questions = [.. playable.Take(HandLook.MostHands)];
        var stage = Put("Hands");
        foreach (var (number, question) in questions.Index())
        {
            var hand = Draw(() => look.PutHand(stage, number, questions.Count, question, colours, lesson));
            hand.Touched += Answer;
            hands.Add(hand);
            foreach (var finger in hand.Fingers.Where(finger => HasDone(Waking(finger, hand))))
            {
                hand.Unfold();
                finger.Rise();
            }
            if (Done.Contains(question))
                hand.OpenAgain();
        }
        if (HasBegun)
            hands.ForEach(hand => look.Bring(hand).Complete());
        look.PutHost(Put("Front"), host);
        host.Touched += () => Sounds.handWave.Play();
    }

    protected override Story Play()
    {
        Guide.Add(Moment.First, "FirstLeft", () => hands.Exists(hand => hand.IsOpen), isAlone: true);
        look.Music.Play();
        yield return Enter();
        if (hands is [])
        {
            Back.OnBackToMissionArea();
            yield break;
        }
        yield return Wait.While(() => Find.First<Menu>() != null);
        if (!HasBegun)
            yield return Wait.For(BringHands());

        while (hands.Exists(hand => !hand.IsOpen))
        {
            yield return Wait.For(ChooseHand());
            yield return Wait.For(Wake(chosen!));
        }

        Analytics.RecordTapsForScreen1();
        Complete();
        yield return Wait.For(Celebrate());
        Finish();
    }

    /// <summary>For testers: hands of other lengths stay away, if there are any of this one.</summary>
    internal void Keep(int sounds)
    {
        var others = hands.FindAll(hand => hand.Fingers.Count != sounds);
        if (others.Count == hands.Count)
            return;
        others.ForEach(hand => hand.Object.Destroy());
        hands.RemoveAll(others.Contains);
        questions = hands.ConvertAll(hand => hand.Question);
    }

    // In an order of chance, half a second apart. Then they wave. Who has tapped one by then has chosen it.
    Story BringHands()
    {
        hands.ForEach(hand => hand.Role = CueRole.Wanted);
        foreach (var hand in GameUtils.ShuffleList(hands))
        {
            look.HandComes.Play();
            host.LookAt(hand.Palm);
            look.Bring(hand);
            yield return Wait.Seconds(0.5f);
        }
        Sounds.handWave.Play();
        hands.ForEach(hand => hand.Wave());
        yield return Wait.Any(host.Play("hello"), Wait.Until(() => chosen != null));
    }

    Story ChooseHand()
    {
        if (chosen is { IsOpen: false })
            Guide.Note(Moment.First);
        else
        {
            (chosen, Guide.Phase) = (null, Moment.First);
            hands.ForEach(hand => hand.Role = hand.IsOpen ? CueRole.Toy : CueRole.Wanted);
            var twitching = StartRoutine(Twitching());
            yield return Offer(Wait.Until(() => chosen != null), Pulse, ShowHand);
            twitching.Stop();
        }
        replaying?.Stop();
    }

    // A tap on a hand that is open lets it speak again. Whose turn it isn't stirs.
    void Answer(Hand hand)
    {
        if (!hasTapped)
            Analytics.RecordLegitimateTap();
        hasTapped = true;
        host.LookAt(hand.Palm);
        Sounds.handTap.Play();
        if (hand.Role == CueRole.Wanted && chosen == null)
        {
            chosen = hand;
            hands.ForEach(each => each.Role = CueRole.Toy);
        }
        else if (hand.IsOpen && chosen == null && replaying is not { IsRunning: true })
            replaying = StartRoutine(Repeat(hand));
        else if (hand != chosen)
        {
            Sounds.handWave.Play();
            hand.Twitch();
        }
    }

    Story Twitching()
    {
        while (true)
        {
            yield return Wait.Seconds(2.5f);
            yield return Chance.Pick(hands.FindAll(hand => !hand.IsOpen)).Twitch();
        }
    }

    Routine Pulse() => StartRoutine(Pulsing());

    Story Pulsing()
    {
        Guide.Say(Moment.First);
        foreach (var hand in hands.Where(hand => !hand.IsOpen))
        {
            Sounds.ScaleUp.Play();
            yield return hand.Pulse();
        }
    }

    Beat ShowHand() => ShowTap(hands.First(hand => !hand.IsOpen));

    Beat ShowTap(Hand hand) => Hand.Tap(hand, at: hand.Palm);
}
