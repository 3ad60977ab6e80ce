namespace Corvanta.PetRoom;

// Where there is room, and who is there.
public sealed partial class PetManager
{
    const int SpotsToChooseFrom = 8;

    /// <summary>As many others live there, or are on their way, as can be seen side by side.</summary>
    internal bool IsFull(Meadow meadow, Bunny bunny) =>
        bunnies.Count(other => other != bunny && other.Goal == meadow) >= Math.Min(3, 4 - meadow.Index);

    /// <summary>The nearer to the child, the more stay there or go there.</summary>
    internal Meadow MeadowFor(Bunny bunny)
    {
        var roomy = Meadow.All.Where(meadow => !IsFull(meadow, bunny)).ToList();
        var dice = Chance.Value * roomy.Sum(Charm);
        return roomy.FirstOrDefault(meadow => (dice -= Charm(meadow)) <= 0) ?? bunny.Meadow;

        static float Charm(Meadow meadow) => 1f / (0.4f + meadow.Index * meadow.Index);
    }

    /// <summary>On its lawn, and not where somebody else stands.</summary>
    internal Vector2 FreeSpot(Bunny bunny) =>
        Enumerable
            .Range(0, SpotsToChooseFrom)
            .Select(_ => bunny.Meadow.AnySpot())
            .MaxBy(spot =>
                bunnies
                    .Where(other => other != bunny)
                    .Select(other => other.Here)
                    .Concat(Poops.Piles.Select(pile => pile.Here))
                    .Select(place => Vector2.Distance(place, spot))
                    .DefaultIfEmpty(1)
                    .Min()
            );

    /// <summary>Somebody stands before it, or it before somebody.</summary>
    internal bool IsCovered(Bunny bunny) => IsTaken(bunny.Here, bunny);

    /// <summary>For whoever is on that lawn, and wants to be seen.</summary>
    internal bool IsTaken(Vector2 place, Bunny bunny) =>
        bunnies.Exists(other =>
            other != bunny
            && other.Meadow == bunny.Meadow
            && !other.IsBelow
            && Math.Abs(other.Here.X - place.X) < bunny.Meadow.Size
        );

    /// <summary>Somebody has to get at it.</summary>
    internal void MakeRoomAt(Vector2 place)
    {
        foreach (var bunny in FreeBunnies)
            if (Vector2.Distance(bunny.Here, place) < 2 * bunny.Meadow.Size)
                bunny.Begin(bunny.MoveAway());
    }

    /// <summary>A finger on the grass, or a ball that rolls there, is worth a look: the nearest one comes.</summary>
    internal void Call(Vector2 place)
    {
        var near = FreeBunnies.FindAll(bunny => bunny.Meadow.IsUnder(place));
        if (near.MinBy(bunny => Vector2.Distance(bunny.Here, place)) is { } bunny)
            bunny.Begin(bunny.ComeTo(place));
    }

    /// <summary>Whoever is under a finger, or what it holds.</summary>
    internal Bunny? BunnyAt(Vector2 place) =>
        bunnies
            .Where(bunny => !bunny.IsBelow && !bunny.IsHome && bunny.IsUnder(place))
            .MinBy(bunny => bunny.Meadow.Index);

    internal Bunny? FriendFor(Bunny bunny) =>
        FreeBunnies.FindAll(other => other != bunny && other.Meadow == bunny.Meadow && !IsCovered(other))
            is [_, ..] friends
            ? Chance.Pick(friends)
            : null;

    internal static SpriteRenderer NewFlower() => new(Chance.Pick(GardenScenery.Flowers));

    /// <summary>A flower, which nods when it is touched.</summary>
    internal void Plant(Vector2 place, Meadow meadow)
    {
        place = meadow.Keep(place);
        var flower = Object.Put("Flower", NewFlower());
        flower.Object.Position = new Vector3(place, 0);
        flower.Order = meadow.OrderAt(place.Y);
        flower.Sized(0.1f);
        flower.ScaleTo(1.15f * meadow.Size, 0.6f).Eased(Ease.OutBack);
        flower.Object.Add(new BoxCollider(1.2f, 1.2f) { Offset = new(0, 0.4f) });
        flower.Object.Add(new Toy(() => Play("CloudTapJiggle")));
    }
}
