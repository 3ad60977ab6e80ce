using Corvanta.PetRoom;
using Corvanta.ProgressionSystem.LostCompass;
using Sounds = Corvanta.CatchThePet.CatchSounds;

namespace Corvanta.CatchThePet;

/// <summary>The bunny that the child has been given plays hide-and-seek. Caught, it comes along to the pet room.</summary>
[Scene("CatchThePet")]
[NeedsHidingBunny]
public sealed partial class CatchGame() : PlayedGame(new AudioDB<Sounds>(table: "CatchThePet.AudioSettings"))
{
    readonly int kind = BunnyList.LatestCaught;
    readonly Camera view = new();
    readonly Actor pellix = new(Pellix.Front);
    readonly Countdown countdown = new();
    readonly ObstacleSpawner obstacles = new();
    readonly List<HidingPlace> places = [];
    Runaway bunny = null!;
    HidingPlace burrow = null!;
    BackToWorld back = null!;

    protected override IEnumerable<Asset> Needs =>
        [KitchenGarden.Sheet, Pellix.Front, .. RunawayPuppets.Needs(kind), .. Countdown.Needs, .. GardenGate.Needs];

    // A child that leaves too soon finds the bunny still hiding, another time.
    protected override WayOut CastHalf(Canvas buttons)
    {
        Put("Volumes", new ChildsVolumes());
        back = BackToWorld.PutOn(buttons, Put("Gate", new GardenGate()));
        back.LeadsTo = ProfileSceneSelector.HQ;
        return back;
    }

    // Who stands where, back to front.
    protected override void Cast()
    {
        Put("Camera", view).Object.Tag = Camera.MainTag;
        Put("Beds", new SpriteRenderer(KitchenGarden.Beds), Screen.Spot(0, 0)).With(Sparkling(Sounds.CatchPetMiss1));
        foreach (var (hideout, foot, size, order, dweller) in KitchenGarden.Places)
            places.Add(PutPlace(new HidingPlace(hideout, order, dweller), foot, size));
        burrow = PutPlace(
            new HidingPlace(KitchenGarden.Burrow, KitchenGarden.BurrowOrder),
            KitchenGarden.BurrowPlace,
            KitchenGarden.BurrowSize
        );
        bunny = Put("Bunny", new Runaway(RunawayPuppets.Of(kind)), KitchenGarden.Path);
        bunny.Touched = Giggle;
        pellix.Order = KitchenGarden.InFront;
        Put("Pellix", pellix.SpeaksAs("Pellix"), KitchenGarden.BesideBeds)
            .Sized(1.3f)
            .With(new Toy(() => Sounds.Chirp.Play()));
        Put(
            "Corners",
            new SpriteRenderer(KitchenGarden.Corners) { Order = KitchenGarden.InFront + 5 },
            Screen.Spot(0, 0)
        );
        Put("Obstacles", obstacles);
        Put("Countdown", countdown);
    }

    // What happens.
    protected override Story Play()
    {
        Hand.Speaks = false;
        Sounds.HQToCatchThePetDisappear.Play();
        Sounds.Music.Play();
        yield return Wait.For(RunAway());
        yield return Wait.For(countdown.Count(pellix));
        Rustle();
        yield return Wait.Seconds(0.75f);
        yield return Wait.For(Seek());
        yield return Wait.For(Meet());
        Finish(isStageEmpty: true);
    }

    // At once, since a child may leave during the ending: it is the child's now.
    protected override void OnCompleted()
    {
        PetSaveManager.SetTimeToCatchBunny(false);
        Settings.SetInt(BunnyList.CATCH_NEW_PET, 1);
        back.LeadsTo = PetRoomSceneLoader.SceneName;
    }

    HidingPlace PutPlace(HidingPlace place, Vector2 foot, float size)
    {
        place.Occupant = () => bunny.LooksOutOf(place) ? bunny : null;
        return Put("Hiding place", place, foot).Sized(size);
    }

    void Rustle()
    {
        foreach (var place in places)
            place.Rustle();
    }

    // It dances by itself, until it notices that it is being watched.
    Story RunAway()
    {
        bunny.Actor.Play("dance");
        Sounds.BunnyDance.Play();
        yield return Wait.Seconds(2.6f);
        bunny.Actor.Play("idle");
        yield return bunny.Actor.Play("caught");
        Sounds.BunnyRunintoHole.Play();
        yield return bunny.LeapInto(burrow, 0.8f);
        burrow.Rustle();
    }
}
