using Corvanta.Look.Classic.BunnyGarden;
using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

// Above: from a hungry bunny to a super one.
public sealed partial class GameDaderIravi
{
    const float BunnySize = 1.26f;
    const float Usual = 3.5f;
    const float LettersInView = 4;
    const float SecondsBetweenSounds = 3;
    const int LastGradeOfSounds = 60;
    const int GradeOfNames = 16;
    const float SecondsOfDrops = 4;

    // Between the ears.
    static readonly Vector2 crown = new(0, 1.16f);

    // In the order of the packets.
    static readonly Sounds[] names =
    [
        Sounds.Cauliflower,
        Sounds.Clover,
        Sounds.Flowers,
        Sounds.Grass,
        Sounds.Kale,
        Sounds.Radish,
    ];

    readonly List<SpriteRenderer> bushes = [];
    readonly List<Actor> peepers = [];
    Actor bunny = null!;
    SpriteRenderer? sown;
    SpriteRenderer? lost;
    bool hasRained;
    List<SoundClip?> letters = [];
    Routine? sounding;
    int written;
    double soundsAt;
    int packet;
    float closeness = 1;

    static Vector2 LostPlace => GardenScenery.Word - new Vector2(0, 0.6f);

    // It hears the letters' names then.
    static bool KnowsSounds => Grade is > LastGradeOfSounds or GradeOfNames;

    // Behind two bushes somebody waits, and Pellix comes up between them.
    void HideBunnies()
    {
        foreach (var (index, place) in GardenScenery.Bushes.Index())
        {
            var puppet = day.HungryFor(index);
            var peeping = new Actor(puppet) { Order = GardenScenery.Board + 5, HasShadow = false };
            peepers.Add(garden.Put("Peeper", peeping, place + GardenScenery.BehindBush).Sized(BunnySize));
            peeping.Play("hungry");
            var bush = new SpriteRenderer(GardenScenery.Bush) { Order = GardenScenery.Board + 10 };
            bushes.Add(garden.Put("Bush", bush, place).Sized(0.8f).With(new Toy(() => Sounds.Rustle.Play())));
        }
        pellix.Order = GardenScenery.Board + 6;
        pellix.Play("away");
    }

    Story Arrive()
    {
        if (WorldBunnyIsland.SHOW_LANDING_AFTER_OUT_OF_FUEL)
            yield return Wait.For(Land());
        else
            yield return pellix.Play("pop");
        pellix.Play("wave");
        yield return Say(Sounds.Hello);
        Sounds.Rustle.Play();
        foreach (var (index, bush) in bushes.Index())
        {
            var away = new Vector2(index == 0 ? -11 : 11, -1);
            bush.MoveBy(away, 1).Eased(Ease.InCubic).Then(bush.Object.Destroy);
            peepers[index].MoveBy(away, 1).Eased(Ease.InCubic).Then(peepers[index].Object.Destroy);
        }
        yield return Wait.Seconds(0.5f);
        pellix.ScaleTo(0.9f, 0.8f);
        yield return pellix.JumpTo(GardenScenery.Fence, 1.5f, 0.8f);
        pellix.Order = GardenScenery.Fenced + 2;
    }

    // Whoever comes from the map falls into the bushes.
    Story Land()
    {
        WorldBunnyIsland.SHOW_LANDING_AFTER_OUT_OF_FUEL = false;
        pellix.Play("idle");
        pellix.Object.Position = new Vector3(GardenScenery.BetweenBushes + new Vector2(0, 11), 0);
        yield return pellix.MoveTo(GardenScenery.BetweenBushes, 0.9f).Eased(Ease.InQuad);
        Sounds.Rustle.Play();
        Particles.Burst(ParticleKind.Leaves with { Burst = 30 }, GardenScenery.BetweenBushes + new Vector2(0, 2));
        yield return Wait.All(pellix.Play("surprise"), Say(Sounds.Landing));
    }

    Story Invite(int card)
    {
        // It looks on from behind the word, whose last letter may begin beside its ears.
        bunny = garden
            .Put("Bunny", new Actor(day.HungryFor(card)) { Order = GardenScenery.Growing - 1 }, GardenScenery.OffStage)
            .Sized(BunnySize)
            .With(new Toy(() => Sounds.Squeak.Play()));
        if (card > 0 && card == LevelLength - 1)
            Say(Sounds.OneMore);
        Sounds.Hop.Play();
        bunny.Play("hop");
        yield return bunny.JumpTo(GardenScenery.Lookout, 1.4f, 1.1f, hops: 2).Eased(Ease.Linear);
        bunny.Play("hungry");
        Sounds.Grumble.Play();
        yield return Wait.Seconds(0.5f);
        Sounds.Dream.Play();
        var thought = garden.Put(
            "Thought",
            new SpriteRenderer(GardenScenery.Thought) { Order = GardenScenery.Eating },
            GardenScenery.Dream
        );
        thought.Sized(0.01f).ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        yield return Wait.Seconds(card == 0 ? 1.5f : 0.7f);
        thought.ScaleTo(0, 0.25f).Eased(Ease.InBack).Then(thought.Object.Destroy);
    }

    static string SeedsOf(int card) => $"Seeds {card}";

    /// <summary>The child decides what will grow.</summary>
    Story Sow(int card)
    {
        if (HasDone(SeedsOf(card)))
        {
            // Nobody has to choose any more.
            Guide.Note(Moment.First);
            packet = int.Parse(Recall(SeedsOf(card)));
            HangOnSign();
            yield break;
        }
        SeedPacket? chosen = null;
        int? praised = null;
        var shed = garden.Put("Shed", new SortingGroup { Order = GardenScenery.Board - 5 }, GardenScenery.ShedBelow);
        shed.Object.Put("Paper", new SpriteRenderer(GardenScenery.Shed));
        var packets = GardenScenery
            .Shelf.Select(
                (place, kind) => shed.Object.Put("Packet", new SeedPacket(kind, one => chosen ??= one), place)
            )
            .ToList();
        Sounds.ShedOpens.Play();
        bunny.LookAt(GardenScenery.ShedPlace);
        yield return shed.MoveTo(GardenScenery.ShedPlace, 0.7f).Eased(Ease.OutBack);
        Guide.Phase = Moment.First;
        var grumbling = StartRoutine(Grumble());
        yield return LetChoose(
            Wait.Until(() => chosen != null),
            () => StartRoutine(Shake(packets)),
            () => StartRoutine(Praise(Chance.Pick(packets))),
            () => Hand.Acts ? StartRoutine(LetBunnyChoose()) : Hand.Tap(Chance.Pick(packets))
        );

        grumbling.Stop();
        packet = chosen!.Kind;
        Note(SeedsOf(card), $"{packet}");
        packets.ForEach(other => other.Role = CueRole.Toy);
        bunny.Play("cheer");
        if (!Guide.IsSpeaking && packet != praised)
            Say(names[packet]);
        yield return chosen.ScaleTo(1.25f, 0.2f).Eased(Ease.OutBack);
        HangOnSign();
        chosen.Object.Destroy();
        Sounds.ShedCloses.Play();
        shed.MoveTo(GardenScenery.ShedBelow, 0.5f).Eased(Ease.InBack).Then(shed.Object.Destroy);
        yield return Wait.Seconds(0.45f);

        // Who can't decide hears what is good about one of them.
        Story Praise(SeedPacket one)
        {
            praised = one.Kind;
            one.Highlight();
            bunny.LookAt(one.Object.Position.AsVector2());
            yield return Say(names[one.Kind]);
        }

        // Its tummy reminds whoever takes long, and needs no words.
        Story Grumble()
        {
            while (true)
            {
                yield return Wait.Seconds(Patience.BetweenBreaths);
                Sounds.Grumble.Play();
                bunny.Play("hungry");
            }
        }

        // A child that leaves it alone leaves it to whoever is hungry.
        Story LetBunnyChoose()
        {
            var liked = Chance.Pick(packets);
            bunny.LookAt(liked.Object.Position.AsVector2());
            Sounds.Grumble.Play();
            yield return bunny.Play("hop");
            chosen ??= liked;
        }
    }

    static Story Shake(List<SeedPacket> packets)
    {
        foreach (var each in packets)
        {
            each.Highlight();
            yield return Wait.Seconds(0.4f);
        }
    }

    void HangOnSign()
    {
        sown?.Object.Destroy();
        sown = garden.Put(
            "Sown",
            new SpriteRenderer(GardenScenery.Packets[packet]) { Order = 11 },
            GardenScenery.SignPlace + new Vector2(0, 3.1f)
        );
        sown.Object.LocalAngle = 5;
        sown.Sized(0.01f).ScaleTo(0.84f, 0.4f).Eased(Ease.OutBack);
    }

    Story Write(Item word, bool isNew)
    {
        closeness = Math.Max(1, word.Text.Length / LettersInView);
        furrows.Prepare(packet, Math.Min(1, Usual / word.Text.Length));
        Sounds.Letters.Play();
        Guide.Phase = Moment.Task;
        if (isNew)
            Guide.Say(Moment.Task);
        letters = [.. word.Text.Select((_, place) => KnowsSounds ? word.NameOf(place) : word.Spell(place))];
        _ = int.TryParse(Recall(WrittenOf(Answered)), out written);
        soundsAt = 0;
        var traced = tracing.InitTracing(new(word.Text, letters, word.Audio), written);
        furrows.SowWritten();
        ComeNear();
        yield return Offer(traced, tracing.Invite, () => tracing.Demonstrate(Hand));
        Right();
        if (IsWon)
            Report();
        if (!tracing.HasGoneOnAlone)
            PraiseChild();
        view.LookAt(Vector2.Zero);
        bunny.Play("cheer");
        yield return Wait.Seconds(word.Audio.PlayCurriculum() + 0.1f);
    }

    static string WrittenOf(int card) => $"Letters of {card}";

    void KeepLetter()
    {
        (written, soundsAt) = (written + 1, 0);
        // With the last one, the word counts.
        if (tracing.Segment != null)
            Note(WrittenOf(Answered), $"{written}");
    }

    // Now and then, as long as the finger is on the letter, however often it is lifted.
    void SoundOut()
    {
        sounding?.Stop();
        sounding = StartRoutine(Sound());

        Story Sound()
        {
            while (letters.ElementAtOrDefault(written) is { } letter)
            {
                yield return Wait.Until(() => Clock.Time >= soundsAt && !Ducking.IsAnyoneHeard());
                soundsAt = Clock.Time + letter.PlayAside() + SecondsBetweenSounds;
            }
        }
    }

    // Letters of long words are small. They are traced from near by, one after the other.
    void ComeNear()
    {
        if (closeness > 1 && tracing.Segment is { } next)
            StartRoutine(Approach(tracing.Object.ToWorld(new Vector3(next.Tip, 0)).AsVector2() + Vector2.UnitX));

        // A finger on the line would stray from it by the view's moving alone.
        Story Approach(Vector2 letter)
        {
            using (InputController.Disabled)
                yield return view.LookAt(letter, Camera.UsualSize / closeness);
        }
    }

    // The can does it, or a cloud.
    Story Water(int card)
    {
        Sounds.Sowing.Stop();
        Sounds.Feast.Play();
        yield return Wait.For(day.RainsOn(card) ? LetItRain() : Pour());
        Sounds.Grows.Play();
        yield return furrows.Grow(stage: 2);
        yield return furrows.Grow(stage: 3);
    }

    Story Pour()
    {
        var home = GardenScenery.CanPlace;
        yield return Wait.All(can.MoveTo(GardenScenery.Word + new Vector2(6, 3), 0.5f), can.TurnTo(34, 0.5f));
        Sounds.Waters.Play();
        var water = Wet(can.Object, GardenScenery.Water, new Vector2(-1.25f, -0.6f));
        yield return can.MoveTo(GardenScenery.Word + new Vector2(-3.6f, 3), 1.2f).Eased(Ease.InOutSine);
        water.Rate = 0;
        Wait.All(can.MoveTo(home, 0.7f).Eased(Ease.InOutSine), can.TurnTo(0, 0.5f));
    }

    Story LetItRain()
    {
        var cloud = garden.Put(
            "Cloud",
            new SpriteRenderer(GardenScenery.Cloud) { Order = GardenScenery.Eating + 5 },
            GardenScenery.Sky
        );
        cloud.Object.Put("Thread", new SpriteRenderer(GardenScenery.Thread) { Order = cloud.Order - 1 });
        var ticklish = new Toy(() => Sounds.Tickled.Play());
        cloud.With(ticklish);
        Sounds.CloudComes.Play();
        yield return cloud.MoveTo(GardenScenery.OverWord, 0.8f).Eased(Ease.OutBack);
        yield return Wait.For(Lead(Sounds.TapTheCloud, !hasRained, ticklish.Tap(), () => Hand.Tap(ticklish)));
        hasRained = true;
        cloud.Sprite = GardenScenery.RainCloud;
        Sounds.Rains.Play();
        var rain = Wet(cloud.Object, GardenScenery.Rain, new Vector2(0, -0.5f));
        yield return cloud.PunchScale(new Vector2(0.12f, -0.16f), 1.4f, vibrato: 6);
        rain.Rate = 0;
        cloud.Sprite = GardenScenery.Cloud;
        cloud.MoveTo(GardenScenery.Sky, 0.8f).Eased(Ease.InBack).After(0.4f).Then(cloud.Object.Destroy);
    }

    static Particles Wet(StageObject source, ParticleKind water, Vector2 from)
    {
        var drops = source.Put("Water", new Particles(water) { Order = 90 }, from);
        drops.Play();
        drops.Object.DestroyAfter(SecondsOfDrops);
        return drops;
    }

    /// <summary>Among the plants comes up what somebody has lost there.</summary>
    Story ComeToLight(LostThing thing)
    {
        Sounds.Unfolds.Play();
        lost = garden.Put("Lost", new SpriteRenderer(thing.Look) { Order = GardenScenery.Eating - 1 }, LostPlace);
        lost.With(new Toy(() => Sounds.Sprouts.Play()));
        lost.Sized(0.01f).ScaleTo(1.3f, 0.5f).Eased(Ease.OutBack);
        Particles.Burst(ParticleKind.Dust, LostPlace);
        bunny.LookAt(LostPlace);
        guest.Cheer();
        yield return bunny.Play("surprise");
    }

    /// <summary>It eats its way through the word, and what it has eaten makes it fly.</summary>
    Story Feast(LostThing thing)
    {
        Sounds.Hop.Play();
        bunny.Order = GardenScenery.Eating;
        yield return bunny.JumpTo(GardenScenery.Table, 2, 0.7f);
        Sounds.Munches.Play();
        bunny.Play("munch");
        bunny.FacesLeft = false;
        var eating = bunny.MoveXTo(GardenScenery.TableEnd, 2.2f).Eased(Ease.Linear);
        while (!eating.IsOver)
        {
            furrows.EatUpTo(bunny.Object.Position.X + 0.4f);
            if (bunny.Object.Position.X > LostPlace.X)
                FindHat(thing);
            yield return Wait.Frame;
        }
        FindHat(thing);
        furrows.EatUpTo(float.PositiveInfinity);
        tracing.DisappearAllLetter();
        bunny.Play("idle");
        yield return bunny.JumpTo(GardenScenery.Stage, 1.2f, 0.6f);

        Sounds.TurnsSuper.Play();
        var turning = bunny.Play("transform");
        bunny.ScaleTo(1.4f * BunnySize, 0.7f).Eased(Ease.OutBack);
        yield return Wait.Seconds(0.42f);
        bunny.Wear("super");
        Particles.Burst(ParticleKind.Stars with { Burst = 30 }, bunny.Bounds.Centre);
        yield return turning;
    }

    void FindHat(LostThing thing)
    {
        if (lost == null)
            return;
        lost.Object.Destroy();
        lost = null;
        Sounds.Plonk.Play();
        PutOnHead(bunny, thing).PunchScale(new Vector2(0.2f, -0.3f), 0.7f, vibrato: 5);
        Say(thing.Name);
    }

    static SpriteRenderer PutOnHead(Actor bunny, LostThing thing) =>
        bunny.Pin("head").Put("Hat", new SpriteRenderer(thing.Look) { Order = bunny.Order + 1 }, crown);
}
