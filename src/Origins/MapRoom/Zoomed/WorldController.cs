namespace Corvanta.MapRoom;

/// <summary>
/// The map of one country, with its name on a board and a pin for each of its worlds. A tap on the land means them, and one
/// on the sea leads back to the globe.
/// </summary>
sealed class WorldController(MapRoomHandler room, GlobeLocation country) : Component, IPressed
{
    /// <summary>Who taps a country twice has opened it, and no more.</summary>
    const float LandRadius = 3.4f;

    static readonly Vector2 boardPos = new(0, 4.9f);

    readonly SpriteRenderer board = new(CountryScenery.SignOf(country.LocationName));

    public GlobeLocation Country => country;

    public IReadOnlyList<InternalWorldController> Worlds { get; private set; } = [];

    public void OnPressed(Pointer pointer)
    {
        pointer.Sparkle();
        SFXPlayer.Play("Tap");
        if (Vector2.Distance(pointer.InWorld, Object.Position.AsVector2()) > LandRadius)
            room.Mask.ZoomOut();
        else
            foreach (var world in Worlds)
                world.PlayScaffolding();
    }

    /// <summary>The board comes down, and the pins hop up.</summary>
    public Story Show()
    {
        SFXPlayer.Play("SignboardDown");
        board.MoveTo(boardPos, 0.7f, local: true).Eased(Ease.OutBack);
        foreach (var world in Worlds)
        {
            world.Show();
            yield return Wait.Seconds(0.2f);
        }
    }

    public void Hide()
    {
        SFXPlayer.Play("SignboardDown");
        board.MoveTo(boardPos with { Y = 8 }, 0.4f, local: true).Eased(Ease.InCubic);
        foreach (var world in Worlds)
            world.Hide();
    }

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Masking = Masking.Inside });
        Object.Add(new CircleCollider(4.4f));
        Object.Put("Sea", new SpriteRenderer(CountryScenery.Sea));
        Object.Put("Land", new SpriteRenderer(CountryScenery.LandOf(country.LocationName)));
        if (country.LocationName != GlobeLocationData.Underground)
        {
            var (boat, whale) = CountryScenery.SeaOf(country.LocationName);
            PutSwimmer("Boat", CountryScenery.Boat, boat);
            PutSwimmer("Whale", CountryScenery.Whale, whale);
        }
        else
            PutWorm();
        Worlds =
        [
            .. WorldLocationsDB
                .GetLocationNames(country.LocationName)!
                .OrderByDescending(world => CountryScenery.SpotOf(world).Y)
                .Select(world =>
                    Object.Put(world, new InternalWorldController(room, country, world), CountryScenery.SpotOf(world))
                ),
        ];
        Object.Put("Board", board, boardPos with { Y = 8 });
        board.Object.Add(new Tappable()).Tapped.Add(SayName);
    }

    // The worm knows the way, and does not lead back to where the child comes from.
    void PutWorm()
    {
        var worm = Object.Put("Earthworm", new Tappable(), new Vector2(-1.5f, -2.3f)).Sized(1.5f);
        var paper = worm.Object.Put("Picture", new SpriteRenderer(MapRoomScenery.Worm));
        worm.Tapped.Add(() =>
        {
            SFXPlayer.Play("UndWorm");
            paper.JumpTo(Vector2.Zero, 0.5f, 0.5f, local: true);
            var burrows = Worlds.First(world => world.LocationName == GlobeLocationData.Underground);
            if (burrows.IsElsewhere)
                burrows.Choose();
        });
    }

    // Something to tap in the sea.
    void PutSwimmer(string name, Sprite picture, Vector2 at)
    {
        var swimmer = Object.Put(name, new Tappable(), at);
        var paper = swimmer.Object.Put("Picture", new SpriteRenderer(picture));
        swimmer.MoveBy(new Vector2(0, 0.12f), 1.7f, local: true).Eased(Ease.InOutSine).ThereAndBack().Forever();
        swimmer.Tapped.Add(() =>
        {
            SFXPlayer.Play("UndWorm");
            paper.JumpTo(Vector2.Zero, 0.5f, 0.7f, local: true);
        });
    }

    void SayName()
    {
        SFXPlayer.Play("Tap");
        board.PunchTurn(4, 0.8f, vibrato: 5);
        DialoguePlayer.Say(country.LocationName);
    }
}
