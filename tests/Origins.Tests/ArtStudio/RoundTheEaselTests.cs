using Corvanta.ArtApp;
using Corvanta.Look.Widgets;

namespace Corvanta.Origins.Tests.ArtStudio;

/// <summary>What a child does beside the picture, and after it.</summary>
public sealed class RoundTheEaselTests : IDisposable
{
    readonly GameRehearsal game = GameRehearsal.WithFamily(4, 5);

    static Technique Technique => Find.First<Technique>()!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_sound_switch_stays_pale_until_it_is_switched_on_again()
    {
        game.Open("_ActivityScreen_Egypt_Papyrus");
        var music = Find.All<Toggle>().Single(each => each.Object.Name == Sign.Note.Name);
        var usual = Look();

        var off = Tap();
        Assert.NotEqual(usual, off);
        Assert.Equal(usual, Tap());
        Assert.Equal(off, Tap());

        Rgba Tap()
        {
            new Finger(game.Show).Tap(music);
            game.Show.Play(1);
            return Look();
        }

        Rgba Look() => music.Face!.Need<Image>().Colour;
    }

    [Theory]
    [InlineData("Egypt_Papyrus")]
    [InlineData("USA_Graffiti")]
    public void A_stroke_that_begins_on_the_wall_paints_once_it_is_on_the_picture(string room)
    {
        Enter(room);
        new Finger(game.Show).Drag(On(512, -12), On(512, 700));
        game.Show.Play(1);
        Assert.True(Technique.HasPlacedSomethingOnCanvas);
    }

    [Fact]
    public void Undo_takes_back_one_stroke_at_each_tap_however_quick()
    {
        const int strokes = 4;
        Enter("Egypt_Papyrus");
        var finger = new Finger(game.Show);
        for (var stroke = 0; stroke < strokes; stroke++)
        {
            finger.Tap(On(Technique.Example[0]));
            game.Show.Play(1.5f);
        }

        for (var taps = 0; taps < strokes; taps++)
        {
            Assert.True(Technique.HasPlacedSomethingOnCanvas);
            finger.Tap(Usable(ArtSigns.Undo));
            game.Show.Play(0.1f);
        }
        Assert.False(Technique.HasPlacedSomethingOnCanvas);
    }

    [Theory]
    [InlineData(false, "It's still empty.")]
    [InlineData(true, "tap the check mark again.")]
    public void Who_taps_the_check_mark_on_and_on_hears_once_what_it_is_told(bool isBegun, string line)
    {
        Enter("Egypt_Papyrus");
        if (isBegun)
            new Finger(game.Show).Tap(On(Technique.Example[0]));
        for (var taps = 0; taps < 4; taps++)
        {
            new Finger(game.Show).Tap(Usable(Sign.Check));
            game.Show.Play(0.6f);
        }
        Assert.Single(game.Show.Lines, said => said.Text.Contains(line));
        Assert.Null(Find.First<Signature>());
    }

    [Fact]
    public void Who_rests_before_the_signature_hears_nothing_twice_and_who_rests_after_it_is_led_on()
    {
        Enter("Egypt_Papyrus");
        var finger = new Finger(game.Show);
        finger.Tap(On(Technique.Example[0]));
        for (var taps = 0; taps < 2; taps++)
        {
            finger.Tap(Usable(Sign.Check));
            game.Show.Play(4);
        }
        var told = game.Show.Lines.Count;
        game.Show.Play(90);
        var said = game
            .Show.Lines.Skip(told)
            .Select(line => line.Text)
            .Where(text => text.Contains("Davev: "))
            .ToList();
        Assert.NotEmpty(said);
        Assert.Distinct(said);

        // From the wood of the board.
        var pad = Find.First<PenPad>()!;
        finger.Drag(At(pad.InWorld(new(-3.2f, 0))), At(pad.InWorld(new(1, 0))));
        finger.Tap(Usable(Sign.Check));
        game.Show.PlayUntil(() => Find.First<ActivityScreen>() != null);
        Assert.Single(Exhibition.All);
        Assert.Contains(game.Show.Lines, line => line.Text.Contains("tap the arrow"));
    }

    [Fact]
    public void Who_does_not_say_which_paper_it_wants_is_asked_again_and_only_the_painter_sees_where_its_picture_hangs()
    {
        const string Hung = "Your picture hangs in here now.";
        Enter("Egypt_Papyrus");
        new Finger(game.Show).Tap(On(Technique.Example[0]));
        game.Show.Play(2);
        var told = game.Show.Lines.Count;
        new Finger(game.Show).Tap(Usable(ArtSigns.Fresh));
        game.Show.Play(30);
        Assert.InRange(game.Show.Lines.Skip(told).Count(line => line.Text.EndsWith("Tap one.")), 2, 3);

        new Finger(game.Show).Tap(Find.Named("New")!);
        game.Show.PlayUntil(() => Find.First<Technique>() is { HasPlacedSomethingOnCanvas: false, IsClosed: false });
        var family = ModuleRegistry.Instance.GetModule<IUserDataService>();
        family.OnSelectChildProfile(1);
        game.Open("_ActivityScreen_Egypt_Papyrus");
        game.Show.Play(8);
        Assert.DoesNotContain(game.Show.Lines, line => line.Text.Contains(Hung));

        family.OnSelectChildProfile(0);
        game.Open("_ActivityScreen_Egypt_Papyrus");
        game.Show.PlayUntil(() => game.Show.Lines.Any(line => line.Text.Contains(Hung)), atMost: 8);
    }

    [Fact]
    public void Who_touches_the_paper_button_on_the_way_to_a_colour_gets_that_and_keeps_its_picture()
    {
        Enter("Egypt_Papyrus");
        var finger = new Finger(game.Show);
        finger.Tap(On(Technique.Example[0]));
        finger.Tap(Usable(ArtSigns.Fresh));
        game.Show.Play(1);
        var clean = Screen.Spot(1360, 640);
        var pot = Find.All<ToolButton>().MinBy(each => Vector2.Distance(each.Object.Position.AsVector2(), clean))!;

        finger.Tap(At(pot.Object.Position.AsVector2()));
        game.Show.Play(1);

        Assert.Equal((pot.Tool, false), (Technique.Pot, Technique.IsClosed));
        Assert.True(Technique.HasPlacedSomethingOnCanvas);
    }

    [Fact]
    public void Who_taps_on_and_on_at_the_picture_it_has_begun_chooses_no_clean_paper()
    {
        Course.Activity = 3;
        ActivityTracker.Current.UnlockActivity(TECHNIQUES.EGYPT_PAPYRUS, Course.Activity);
        Enter("Egypt_Papyrus");
        new Finger(game.Show).Tap(On(Technique.Example[0]));
        game.Show.Play(1);
        game.Open("_ActivityScreen_Egypt_Papyrus");
        game.Show.Play(2);
        var easel = Find.All<EaselInPark>().Single(each => each.Activity == Course.Activity);
        var place = At(easel.Object.GetInChildren<SmallPicture>()!.Object.Position.AsVector2());

        for (var taps = 0; taps < 14; taps++)
        {
            new Finger(game.Show).Tap(place);
            game.Show.Play(0.2f);
        }
        Assert.True(Find.First<OldOrNew>()!.IsOpen);
    }

    [Theory]
    [InlineData(2, 0.1f)]
    [InlineData(8, 0.35f)]
    public void A_picture_in_the_gallery_comes_close_also_when_two_fingers_tap_it_on_and_on(int taps, float pause)
    {
        game.Show.Finish(Exhibition.Hang(Course.Of(TECHNIQUES.AUS_DOT), new Texture(8, 8)));
        game.Open(Gallery.SceneName);
        game.Show.Play(1);
        var picture = Find.All<Exhibit>()[0];
        var (place, other) = (At(picture.Object.Position.AsVector2()), new Finger(game.Show, 1));
        for (var tap = 0; tap < taps; tap++)
        {
            other.Press(place);
            new Finger(game.Show).Tap(place);
            other.Release();
            game.Show.Play(pause);
        }
        game.Show.Play(1);

        Assert.InRange(picture.Object.LocalScale.X, 2, 3);
        Assert.True(picture.Group.Order > Find.Named("Dusk")!.Need<SpriteRenderer>().Order);

        // Away, and soon again.
        for (var tap = 0; tap < 2; tap++)
        {
            new Finger(game.Show).Tap(place);
            game.Show.Play(0.7f);
        }
        Assert.InRange(picture.Object.LocalScale.X, 2, 3);
    }

    [Fact]
    public void Two_quick_taps_on_another_picture_put_the_near_one_away_and_bring_that()
    {
        for (var number = 0; number < 6; number++)
            game.Show.Finish(Exhibition.Hang(Course.Of(TECHNIQUES.AUS_DOT), new Texture(8, 8)));
        game.Open(Gallery.SceneName);
        game.Show.Play(1);
        var other = Find.All<Exhibit>()[^1];
        var place = At(other.Object.Position.AsVector2());
        new Finger(game.Show).Tap(At(Find.All<Exhibit>()[0].Object.Position.AsVector2()));
        game.Show.Play(1.5f);

        new Finger(game.Show).Tap(place);
        game.Show.Play(0.2f);
        new Finger(game.Show).Tap(place);
        game.Show.Play(1);

        Assert.InRange(other.Object.LocalScale.X, 2, 3);
    }

    static Button Usable(Sprite sign) =>
        Find.All<Button>().Single(each => each.Object.Name == sign.Name && each.IsUsable);

    static Aim On(float x, float y) => On(new Vector2(x, y));

    static Aim On(Vector2 pixel) =>
        At(Technique.Object.ToWorld(new Vector3(Technique.Page.PlaceOf(pixel), 0)).AsVector2());

    static Aim At(Vector2 place) => Aim.World(place.X, place.Y);

    void Enter(string room)
    {
        game.Open(room);
        game.Show.PlayUntil(() => !Technique.IsClosed);
    }
}
