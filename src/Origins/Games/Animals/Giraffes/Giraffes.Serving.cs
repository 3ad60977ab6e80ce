using Sounds = Corvanta.Games.Animals.GiraffesGame.GiraffesAudioDB;

namespace Corvanta.Games.Animals.GiraffesGame;

// One giraffe after the other: it asks, is led to a card, and goes.
public sealed partial class Giraffes
{
    // After the last one the first comes again.
    const int Levels = 30;

    const float Touch = 1.1f;
    const float Bite = 0.5f;

    // So far it is pulled back by a card that it did not want.
    const float Halfway = 4;

    // And so far by the leaves that it runs into.
    const float Recoil = 1.7f;

    // A hint ends so far before the card: the last bit is the child's.
    const float Rest = 1.2f;

    const int BumpsBeforeSoothing = 5;
    const float BumpSeconds = 4;

    // Who stays with a card for so long has chosen it.
    const float Doubt = 1.2f;

    // So much nearer to a card, and the child is on its way.
    const float Progress = 1;

    const float PeekSeconds = 5;

    readonly List<double> bumps = [];

    readonly HashSet<Card> heard = [];
    CategoryBox asked = null!;
    Card shining = null!;
    Card? found;
    Card? sniffed;
    bool isHeadTapped;
    float nearest;
    int hints;

    protected override int MissesBeforePointing => 3;

    protected override int MissesBeforeLeavingOne => 4;

    int Served => cards.Count(card => !card.IsInTree);

    // The report counts the giraffes, and names what each has asked for.
    string ReportKey => $"P1_{OpenedAs}_L{(grade - 1) % Levels + 1}_Q{Served + 1}_{asked.Kind.Id}";

    Story Serve(CategoryBox box)
    {
        var (who, column) = (Neighbour.All[Served % Neighbour.All.Count], Chance.Pick(Maze.Entries));
        var ways = new Ways(maze, column);
        asked = box;
        found = null;
        sniffed = null;
        nearest = float.MaxValue;
        heard.Clear();
        isHeadTapped = false;
        var mine = giraffe = Put("Giraffe", new Giraffe(ways, who), ways.Door with { Y = Treetop.Ground });
        mine.Head.Object.Add(new Reins(() => giraffe, TapHead));
        mine.Head.Object.Add(new Sense(WayTo));
        mine.Neck.Moved = LookAround;
        mine.Neck.Bumped = Bump;
        yield return Wait.For(mine.Come());
        var cloud = Treetop.WishBeside(ways.Door);
        var wish = Put(
            "Wish",
            new Wish(box.Kind, signs.Of(box.Kind), Treetop.Brow(ways.Door) - cloud, AskAgain),
            cloud
        );
        StartRoutine(wish.Appear());
        mine.IsFree = true;
        AskAgain();
        StartRoutine(PeekIn(mine));
        shining = cards.Find(card => card.IsInTree && card.Kind == box.Kind)!;
        Begin(shining.Question);
        // Any of its kind will do, but who needs help is shown one card.
        var among = cards.FindAll(card => card == shining || (card.IsInTree && card.Kind != box.Kind));
        yield return Offer(box.Kind.Item, among, () => StartRoutine(Beckon()), ShowHow, ShowWay);
        StartRoutine(wish.Go());
        yield return Wait.For(Fetch(found!));
        // The last one has to be back with all the others at once.
        StartRoutine(mine.Go(isHurried: !cards.Exists(card => card.IsInTree)));
        giraffe = null;
        // The next one finds the place free.
        yield return Wait.Seconds(0.5f);
    }

    Story Fetch(Card card)
    {
        var (report, box, isFirst) = (ReportKey, asked, asked.IsEmpty || Misses > 0);
        Sounds.Munch.Play();
        Sounds.LeafBurst.Play();
        Particles.Burst(ParticleKind.Leaves, card.Home);
        giraffe!.Head.Play("munch");
        card.IsInTree = false;
        RightWith(card.Question);
        JsonParser.SaveCustomPedagogyFields(right: DoneBy == Doer.Child, report);
        giraffe.Hush();
        ClearMiddle(card);
        yield return card.ComeClose();
        yield return Tell(card.Question.Wanted);
        Guide.Say(isFirst ? box.Kind.Right : box.Kind.Another, Moment.Right, holds: () => asked == box);
        yield return Wait.Seconds(0.3f);
        yield return Wait.All(StartRoutine(card.GoInto(box)), giraffe.Neck.Shrink());
    }

    // The head has come to another place.
    void LookAround()
    {
        var head = giraffe!.Head.Object.Position.AsVector2();
        if (snacks.Find(snack => Vector2.Distance(snack.Object.Position.AsVector2(), head) < Bite) is { } snack)
        {
            snacks.Remove(snack);
            snack.Object.Destroy();
            Particles.Burst(ParticleKind.Leaves, head);
            Sounds.Munch.Play();
            giraffe.Head.Play("munch");
        }
        if (Input.IsDragging && WayTo(CueRole.Wanted) is { } way && Bends.Length(way) < nearest - Progress)
        {
            nearest = Bends.Length(way);
            Advance();
        }
    }

    // A card may have been in the child's eye when the head arrived, and come back only now.
    protected override void Update()
    {
        if (giraffe is { IsFree: true } && cards.Find(IsReached) is { } card && card != sniffed)
            StartRoutine(Sniff(card));
    }

    bool IsReached(Card card) =>
        card.IsAtHome && Vector2.Distance(card.Home, giraffe!.Head.Object.Position.AsVector2()) < Touch;

    // To come by is no answer yet, right or wrong: the child may pull on, or back.
    Story Sniff(Card card)
    {
        sniffed = card;
        Sounds.Neck.Play();
        card.Jiggle();
        var stays = Wait.Seconds(Doubt);
        yield return Wait.While(() =>
            (Input.IsPressed || giraffe?.Neck.IsUnderWay == true) && !stays.IsOver && giraffe != null && IsReached(card)
        );
        sniffed = null;
        if (giraffe is { IsFree: true } && IsReached(card))
            Reach(card);
    }

    void Reach(Card card)
    {
        giraffe!.IsFree = false;
        giraffe.Neck.LetGo();
        if (Judge(card))
            found = card;
        else
            StartRoutine(Refuse(card));
    }

    Story Refuse(Card card)
    {
        JsonParser.SaveCustomPedagogyFields(right: false, ReportKey);
        Sounds.Wrong.Play();
        card.Jiggle();
        // The card has the word now, whoever is speaking.
        FallSilent();
        giraffe!.Hush();
        card.Question.Wanted.Audio.PlayCurriculum();
        if (MissesNow >= MissesBeforePointing)
            Sounds.CardCalls.Play();
        // This is no advice that a child in a hurry can do without: it tells what is sought.
        Guide.Say(MissesNow < MissesBeforePointing ? asked.Kind.Hint(hints++) : asked.Kind.Pointed, Moment.Help);
        yield return giraffe.Head.Play("yuck");
        Sounds.NeckBack.Play();
        yield return giraffe.Neck.Shrink(Halfway);
        giraffe.IsFree = true;
    }

    void Bump()
    {
        Sounds.Bump.Play();
        giraffe!.Head.Play("bump");
        Particles.Burst(ParticleKind.Leaves, giraffe.Head.Object.Position.AsVector2());
        giraffe.Neck.Shrink(Recoil);
        bumps.Add(Clock.Time);
        if (bumps.Count(time => Clock.Time - time < BumpSeconds) < BumpsBeforeSoothing)
            return;
        bumps.Clear();
        giraffe.Hush();
        Say(giraffe.Who.Soothe);
        ShowWay();
    }

    // A tap on the giraffe, or beside everything.
    void AskAgain()
    {
        if (giraffe is { IsFree: true })
            giraffe.Ask(asked, Guide);
    }

    // The box calls, and the neck reaches out for a finger.
    Story Beckon()
    {
        asked.Call();
        var (asking, hint) = (giraffe!, giraffe!.Head.Object.Add(Cue.Hint()));
        asking.Head.Play("glad");
        // Who has pulled already knows how, but may have forgotten what is wanted.
        var knowsHow = asking.Neck.IsOut || MissesNow > 0;
        if (knowsHow)
            AskAgain();
        yield return knowsHow ? Wait.Seconds(1) : Announce(asking.Who.Prompt, unless: () => giraffe != asking);
        hint.Destroy();
    }

    // As far as it is the same way to all cards. Who has pulled knows how.
    Routine ShowHow() => StartRoutine(giraffe!.Neck.IsOut ? Beckon() : ShowingWay(isWhole: false));

    Routine ShowWay() => StartRoutine(ShowingWay(isWhole: true));

    Story ShowingWay(bool isWhole)
    {
        // It may still be drawing its neck back from another card, or be in the child's hand.
        yield return Wait.Until(() => giraffe == null || (giraffe.IsFree && !giraffe.IsLed));
        if (WayTo(CueRole.Wanted) is not { } way)
            yield break;
        if (MissesNow >= MissesBeforePointing)
            way = giraffe!.Ways.Between(giraffe.Neck.Spot, shining.Fork);
        var isDeed = Hand.Acts;
        if (!isDeed)
            way = isWhole
                ? Bends.Shorter(way, Rest)
                : giraffe!.Ways.Between(giraffe.Neck.Spot, giraffe.Ways.Start.Fork);
        yield return Hand.Trace(giraffe!.Head, way, move: HandMoves.Drag);
        // What was only shown is still to be done.
        if (!isDeed && giraffe is { IsFree: true, IsLed: false, Neck: var neck })
            neck.Lead(way.AsEnumerable().Reverse());
    }

    // Where all is quiet, somebody looks in.
    Story PeekIn(Giraffe current)
    {
        var isOver = Wait.Until(() => giraffe != current);
        yield return Wait.Any(isOver, Wait.Until(() => Guide.Untouched > Patience.BetweenBreaths));
        if (isOver.IsOver || Served >= cards.Count - 1)
            yield break;
        var who = Neighbour.All[(Served + 1) % Neighbour.All.Count];
        var next = Put("Next giraffe", new Giraffe(new Ways(maze, Maze.Entries[0]), who), Treetop.Queue);
        yield return Wait.For(next.PopUp());
        yield return Wait.Any(isOver, Wait.Seconds(PeekSeconds));
        yield return Wait.For(next.Duck());
    }

    void TapHead()
    {
        isHeadTapped = giraffe is { IsFree: true };
        AskAgain();
    }

    // Who taps a card wants to hear it, as often as it likes. Who taps the head right before a card that was heard sends it
    // there, right or wrong. Where any will do, it sets out at once.
    bool Hear(Card card)
    {
        var isMeant = !heard.Add(card) && isHeadTapped;
        isHeadTapped = false;
        if (
            !card.IsInTree
            || giraffe is not { IsFree: true, IsLed: false, Ways: var ways, Neck: var neck }
            || !(isMeant || cards.TrueForAll(other => !other.IsInTree || other.Kind == asked.Kind))
        )
            return false;
        neck.Lead(ways.Between(neck.Spot, card.Fork));
        return true;
    }

    // What a giraffe has fetched stays there; what the child has only looked at goes home.
    bool ClearMiddle(Card comer)
    {
        if (cards.Exists(static card => card.IsFetched))
            return false;
        cards.ForEach(card => card.MakeRoom());
        return true;
    }

    // Two windows would lie over each other.
    void ShutOthers(CategoryBox box) => boxes.FindAll(other => other != box).ForEach(static other => other.Shut());

    // From the head to the nearest card that is wanted, or that is not.
    List<Vector2>? WayTo(CueRole role) =>
        giraffe is not { IsFree: true, Ways: var ways, Neck: var neck }
            ? null
            : cards
                .FindAll(card => card.IsInTree && card.Kind == asked.Kind == (role == CueRole.Wanted))
                .Select(card => ways.Between(neck.Spot, card.Fork))
                .MinBy(Bends.Length);
}
