/*
 * Covers the making of mission areas: layout from a seed, the choice of the next area, the rules
 * for colours, and whether hiding places can be seen and touched. VisitEveryHidingPlace is shared
 * by a quick test for the first area and an explicit one for the whole atlas. It scrolls to the
 * pieces in turn and asks the same questions of picking and colliders that a finger would meet.
 */
using Corvanta.MissionArea;

namespace Corvanta.Vadavizezas.Tests;

public sealed class AreaTests
{
    public static TheoryData<int> AllAreas => [.. Enumerable.Range(0, Atlas.Areas.Count)];

    [Fact]
    public void A_seed_gives_the_same_area_each_time_and_by_night()
    {
        // Names and positions are compared, but no colours, so night may look different while the
        // layout has to be the same.
        static List<(string, Vector3)> LayOut(int seed, bool isNight) =>
            [
                .. new AreaGenerator(Atlas.Areas[0], seed, isNight)
                    .Initialize()
                    .MidgroundData.Select(each => (each.Name, each.Position)),
            ];

        Assert.Equal(LayOut(7, isNight: false), LayOut(7, isNight: true));
        Assert.NotEqual(LayOut(7, isNight: false), LayOut(8, isNight: false));
    }

    [Fact]
    public void In_the_forest_no_hiding_place_is_covered_or_out_of_reach() => VisitEveryHidingPlace(0);

    /// <summary>
    /// Explicit, so it runs only when asked for. Area 0 is visited in the ordinary run by the test
    /// above.
    /// </summary>
    [Theory(Explicit = true), MemberData(nameof(AllAreas))]
    public void In_no_area_is_a_hiding_place_covered_or_out_of_reach(int index) => VisitEveryHidingPlace(index);

    [Fact]
    public void After_a_scroll_each_piece_is_still_listed_once_under_its_screen()
    {
        using var outing = new Outing();
        var before = outing.Manager.GetMidgroundElementsByScreenSegment();
        // The pieces now stand 60 away from where they were first listed. They must still be
        // sorted by their place in the area and not by their place on the stage.
        outing.Scroller.MoveToPosition(-60);
        var after = outing.Manager.GetMidgroundElementsByScreenSegment();

        // 15 screens, numbered from -1 to 13.
        Assert.Equal(Enumerable.Range(-1, 15), after.Keys);
        Assert.Equal(before[6], after[6]);
        // Tagged entries are counted over all screens. A piece listed twice or left out would make
        // the number differ from that of the pieces on stage.
        Assert.Equal(
            Find.All<SceneryPiece>().Count,
            after.Values.SelectMany(list => list).Count(each => !each.Object.Need<TagData>().IsNone)
        );
    }

    [Fact]
    public void A_touched_piece_shows_its_surprise_at_once_and_comes_to_rest()
    {
        using var outing = new Outing();
        // The piece nearest to the middle is sure to be in view for the tap.
        var piece = Find.All<SceneryPiece>().MinBy(each => MathF.Abs(each.Object.Position.X))!;
        var picture = piece.Object.Need<SpriteRenderer>();
        var rest = picture.Sprite;

        outing.Finger.Tap(piece);
        // No time is played between the tap and this check.
        Assert.NotSame(rest, picture.Sprite);
        outing.Show.Play(1.5f);
        Assert.Same(rest, picture.Sprite);
    }

    [Fact]
    public void A_child_meets_all_thirty_before_one_comes_again_unless_one_is_forced()
    {
        using var show = new Rehearsal();
        show.Finish(DataSystem.InitializeDummyUser());
        var listing = new AreaListing();
        Assert.Equal(Enumerable.Range(0, 30), Enumerable.Range(0, 30).Select(_ => listing.ChooseNext()).Order());
        // The left side runs first: the 31st choice opens a new round, and a fresh listing must
        // then find it, so the choice has to be kept outside the object.
        Assert.Equal(AreaListing.AreaNames[listing.ChooseNext()], new AreaListing().Current.Name);

        VadavizezasProgressionDataUtility.Save(
            new MissionAreaSettings { ForceSelectArea = true, SelectedAreaIndex = 7 }
        );
        Assert.Equal((7, 7), (listing.ChooseNext(), listing.ChooseNext()));
        // 30 is one past the last index. It is not forced, and the choice falls back to the usual
        // range.
        VadavizezasProgressionDataUtility.Save(
            new MissionAreaSettings { ForceSelectArea = true, SelectedAreaIndex = 30 }
        );
        Assert.InRange(listing.ChooseNext(), 0, 29);
    }

    /// <summary>
    /// The number at the end is added: 70 - 20 = 50, and 70 + 50 is capped at 100. With "r40" the
    /// shift reaches 30 and 40 but leaves 50 alone. A letter that is not known, as in "+XV",
    /// changes nothing.
    /// </summary>
    [Theory]
    [InlineData("+BV-20", 70, 50)]
    [InlineData("+GV+15", 70, 85)]
    [InlineData("+BVr40+15", 30, 45)]
    [InlineData("+BVr40+15", 50, 50)]
    [InlineData("+BVr40-15", 40, 25)]
    [InlineData("+BV+50", 70, 100)]
    [InlineData("+XV+15", 70, 70)]
    public void A_rule_shifts_brightness_within_its_scale(string rule, int before, int after) =>
        Assert.Equal(after, ColorRules.GetV(rule, before));

    /// <summary>
    /// Plus signs allow only the families they name, minus signs allow the others, and a name
    /// without a sign filters nothing. "-BaseColor" also takes out the family of the base colour,
    /// here leaf, while "+BaseColor" draws from that family instead of the filter's.
    /// </summary>
    [Theory]
    [InlineData("+leaf,+moss", "", "leaf moss")]
    [InlineData("+leaf,+moss", "-BaseColor", "moss")]
    [InlineData("+coral", "+BaseColor", "leaf")]
    [InlineData("-leaf,-moss", "", "coral")]
    [InlineData("leaf", "", "coral leaf moss")]
    [InlineData("+leaf", "-BaseColor", "")]
    public void A_rule_draws_only_from_the_families_it_allows(string filter, string extra, string families)
    {
        ColorData.Colors[] palette =
        [
            .. "leaf moss coral"
                .Split(' ')
                .Select(family => new ColorData.Colors(family, "pastel", "soft", 90, 40, 70)),
        ];
        var rules = new ColorRules(new ColorRules.Rule("Ground", new(filter, Extra: extra)));
        // Forty seeds give each allowed family its chance to turn up. If none is left the colour
        // is null, which Join writes as an empty string.
        var drawn = Enumerable
            .Range(0, 40)
            .Select(seed => rules.GetColor("Ground", new ColorData(palette), new Random(seed), palette[0])?.HUE);
        Assert.Equal(families, string.Join(' ', drawn.Distinct().Order()));
    }

    static void VisitEveryHidingPlace(int index)
    {
        using var outing = new Outing(index);
        var pieces = Find.All<SceneryPiece>();
        var ends = outing.Manager.ScreenSegmenter.GetExtremeEdges();
        Assert.Equal(outing.Manager.Area!.MidgroundData.Count(each => each.Tagged), pieces.Count);
        foreach (var piece in pieces)
        {
            // Brings the head to the middle of the view, or as near to it as the ends of the area
            // let the ground go.
            outing.Scroller.MoveToPosition(Math.Clamp(outing.X - piece.Head.X, ends.X, ends.Y));
            var (head, where) = (piece.Head.AsVector2(), $"{piece.Object.Name} at {piece.Object.LocalPosition.X:0}");
            // The view is made smaller by half a unit, so a head right at the edge counts as out
            // of view.
            Assert.True(Camera.Main.View.Grown(-0.5f).Contains(head), $"{where} is out of view.");
            Assert.True(head.Y > TopOfForeground(outing), $"{where} can be behind the foreground.");
            foreach (var other in pieces.Where(each => each != piece))
                Assert.False(
                    other.Object.Need<Collider>().Contains(head),
                    $"{where} is covered by {other.Object.Name}."
                );
            // Picking has the last word: whatever lies in front at the head's pixels must be the
            // piece itself.
            Assert.True(Picking.Front(((Aim)piece).Pixels)?.Object == piece.Object, $"{where} cannot be touched.");
        }
    }

    /// <summary>
    /// The highest point of the whole foreground is taken, not just what is near the piece, because
    /// the foreground moves at another rate and can come to stand before any of them.
    /// </summary>
    static float TopOfForeground(Outing outing) =>
        outing.Manager.GetSpriteRenderersInForground().Max(each => each.Bounds.Max.Y);
}
