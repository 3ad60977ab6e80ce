using Corvanta.Look.Classic.BunnyGarden;
using Sounds = Corvanta.Games.Words.BunnyGarden.OriginAudioDataDaderIravi;

namespace Corvanta.Games.Words.BunnyGarden;

// Above: from a hungry bunny to a super one.
public sealed partial class GameDaderIravi
{
    const float BunnySize = 1.26f;
    const float Usual = 3.5f;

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

    Actor bunny = null!;
    SpriteRenderer? sown;
    int packet;

    Story Arrive()
    {
        if (WorldBunnyIsland.SHOW_LANDING_AFTER_OUT_OF_FUEL)
            yield return Wait.For(Land());
        yield return ShowFuePellix(Sounds.Hello);
        Sounds.Rustle.Play();
        foreach (var (index, bush) in bushes.Index())
            bush.MoveBy(new Vector2(index == 0 ? -16 : 16, -2), 1.1f).Eased(Ease.InCubic).Then(bush.Object.Destroy);
        yield return Wait.Seconds(0.8f);
    }

    // Whoever comes from the map falls into the bushes.
    Story Land()
    {
        WorldBunnyIsland.SHOW_LANDING_AFTER_OUT_OF_FUEL = false;
        var lander = Put("Lander", new Actor(Pellix.Front) { Order = 310 }, Screen.Spot(960, -400)).Sized(1.6f);
        yield return lander.MoveTo(Screen.Spot(960, 820), 0.9f).Eased(Ease.InQuad);
        Sounds.Rustle.Play();
        Particles.Burst(ParticleKind.Leaves with { Burst = 30 }, Screen.Spot(960, 800));
        yield return Wait.All(lander.Play("surprise"), Say(Sounds.Landing));
        yield return lander.MoveTo(Screen.Spot(960, 1700), 0.5f).Eased(Ease.InBack);
        lander.Object.Destroy();
    }

    Story Invite(int card)
    {
        var puppet = GardenBunnies.Hungry[card % GardenBunnies.Hungry.Count];
        bunny = garden
            .Put("Bunny", new Actor(puppet) { Order = GardenScenery.Eating }, GardenScenery.OffStage)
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
        yield return Wait.Seconds(1.5f);
        thought.ScaleTo(0, 0.25f).Eased(Ease.InBack).Then(thought.Object.Destroy);
    }

    /// <summary>The child decides what will grow.</summary>
    Story Sow()
    {
        SeedPacket? chosen = null;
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
        var shaking = StartRoutine(Shake(packets));
        yield return Offer(Wait.Until(() => chosen != null), () => Hand.Tap(packets[^1]));
        shaking.Stop();

        packet = chosen!.Kind;
        packets.ForEach(other => other.Role = CueRole.Toy);
        bunny.Play("cheer");
        Say(names[packet]);
        yield return chosen.ScaleTo(1.25f, 0.2f).Eased(Ease.OutBack);
        HangOnSign();
        chosen.Object.Destroy();
        Sounds.ShedCloses.Play();
        shed.MoveTo(GardenScenery.ShedBelow, 0.5f).Eased(Ease.InBack).Then(shed.Object.Destroy);
        yield return Wait.Seconds(0.45f);
    }

    static Story Shake(List<SeedPacket> packets)
    {
        while (true)
        {
            foreach (var each in packets)
            {
                each.Highlight();
                yield return Wait.Seconds(0.4f);
            }
            yield return Wait.Seconds(2.5f);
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

    Story Write(Word word)
    {
        furrows.Prepare(packet, Math.Min(1, Usual / word.Text.Length));
        Sounds.Letters.Play();
        Guide.Phase = Moment.Task;
        var sounds = word.Text.Select((_, place) => word.Spell(place)).ToList();
        yield return Ask(
            tracing.InitTracing(new(word.Text, sounds, word.Sound)),
            tracing.Invite,
            () => tracing.Demonstrate(Hand)
        );
        bunny.Play("cheer");
        yield return Wait.Seconds(word.Sound.PlayCurriculum() + 0.1f);
    }

    Story Water()
    {
        Sounds.Sowing.Stop();
        Sounds.Feast.Play();
        var home = GardenScenery.CanPlace;
        yield return Wait.All(can.MoveTo(GardenScenery.Word + new Vector2(6, 3), 0.5f), can.TurnTo(34, 0.5f));
        Sounds.Waters.Play();
        var water = can.Object.Put(
            "Water",
            new Particles(GardenScenery.Water) { Order = 90 },
            new Vector2(-1.25f, -0.6f)
        );
        water.Play();
        yield return can.MoveTo(GardenScenery.Word + new Vector2(-3.6f, 3), 1.5f).Eased(Ease.InOutSine);
        water.Rate = 0;
        Sounds.Grows.Play();
        Wait.All(can.MoveTo(home, 0.7f).Eased(Ease.InOutSine), can.TurnTo(0, 0.5f));
        yield return furrows.Grow(stage: 2);
        yield return furrows.Grow(stage: 3);
        water.Object.Destroy();
    }

    /// <summary>It eats its way through the word, and what it has eaten makes it fly.</summary>
    Story Feast()
    {
        Sounds.Hop.Play();
        yield return bunny.JumpTo(GardenScenery.Table, 2, 0.7f);
        Sounds.Munches.Play();
        bunny.Play("munch");
        bunny.FacesLeft = false;
        var eating = bunny.MoveXTo(GardenScenery.TableEnd, 2.8f).Eased(Ease.Linear);
        while (!eating.IsOver)
        {
            furrows.EatUpTo(bunny.Object.Position.X + 0.4f);
            yield return Wait.Frame;
        }
        furrows.EatUpTo(float.PositiveInfinity);
        tracing.DisappearAllLetter();
        bunny.Play("idle");
        yield return bunny.JumpTo(GardenScenery.Stage, 1.2f, 0.6f);

        Sounds.TurnsSuper.Play();
        var turning = bunny.Play("transform");
        bunny.ScaleTo(1.5f * BunnySize, 0.7f).Eased(Ease.OutBack);
        yield return Wait.Seconds(0.42f);
        bunny.Wear("super");
        Particles.Burst(ParticleKind.Stars with { Burst = 30 }, bunny.Bounds.Centre);
        yield return turning;
    }
}
