/*
 * Checks the rules for building a tower without a scene: hand-made piles go straight to Balance
 * and Foreman, and only their answers are compared. Columns and rows count half cells, so a block
 * one cell wide covers two columns and the next one up starts two rows higher. The tests share
 * nothing but the four block kinds.
 */
namespace Corvanta.Games.Animals.PandaTowerGame;

public sealed class BalanceTests
{
    static readonly BlockKind small = new(BlockShape.Square, 1, 1);
    static readonly BlockKind plank = new(BlockShape.Rectangle, 3, 1);
    static readonly BlockKind roof = new(BlockShape.Pyramid, 2, 2);
    static readonly BlockKind half = new(BlockShape.Triangle, 1, 1);

    /// <summary>
    /// In "pulled over by others" the plank carries 3 at column 3 and two small ones at column 1:
    /// (9 + 2) / 5 = 2.2, short of the 2.35 that the support from 2 to 4 demands.
    /// </summary>
    public static TheoryData<string, bool, Placed[]> Piles =>
        new()
        {
            { "on the middle of a small one", true, [new(small, 2, 0), new(plank, 0, 2)] },
            { "on its very end", false, [new(small, 4, 0), new(plank, 0, 2)] },
            { "held down by another", true, [new(plank, 0, 0), new(plank, 2, 2), new(small, 3, 4)] },
            {
                "pulled over by others",
                false,
                [new(small, 2, 0), new(plank, 0, 2), new(small, 0, 4), new(small, 0, 6)]
            },
            { "a bridge", true, [new(small, 0, 0), new(small, 4, 0), new(plank, 0, 2)] },
            { "on a point", false, [new(roof, 0, 0), new(small, 1, 4)] },
            { "on a slope", false, [new(half, 0, 0), new(small, 0, 2)] },
            { "three small ones", true, [new(small, 0, 0), new(small, 0, 2), new(small, 0, 4)] },
            { "four small ones", false, [new(small, 0, 0), new(small, 0, 2), new(small, 0, 4), new(small, 0, 6)] },
        };

    [Theory]
    [MemberData(nameof(Piles))]
    public void A_builder_knows_what_will_stand(string pile, bool stands, Placed[] blocks) =>
        Assert.True(stands == Balance.Stands(blocks), pile);

    /// <summary>
    /// The support spans 2 to 4, give or take 0.35. The plank's middle is at column + 3: 3 stands,
    /// 4 is on edge, 5 and 6 surely tip.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    [InlineData(2, false)]
    [InlineData(3, false)]
    public void A_finger_never_aims_at_a_tipping_edge(int column, bool isOnEdge) =>
        Assert.Equal(isOnEdge, Balance.IsOnEdge([new(small, 2, 0), new(plank, column, 2)]));

    [Fact]
    public void Two_halves_make_a_square_and_no_other_block_fits_there()
    {
        var level = new TowerLevel(1, 4, 4, "", [0], [], [], null);
        Placed[] pile = [new(half, 0, 0)];
        var other = new Placed(half.Partner!, 0, 0);

        Assert.True(Foreman.IsFree(level, pile, other));
        Assert.Equal([new Placed(small, 0, 0)], Foreman.With(pile, other));
        // A whole square completes no half, so the overlap rules it out.
        Assert.False(Foreman.IsFree(level, pile, new(small, 0, 0)));
    }

    // The point of a pyramid is over the second and third of its half cells.
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void Only_where_the_panda_can_stand_are_the_leaves_reached(int column, bool isUnderLeaves)
    {
        // Two cells high, so the top half row is 3; leaves over cell 0 cover half columns 0 and 1.
        var level = new TowerLevel(1, 4, 2, "", [0], [], [], null);
        var pyramid = new Placed(new BlockKind(BlockShape.Pyramid, 2, 2), column, 0);

        Assert.Equal((true, isUnderLeaves), (Foreman.IsOnTop(level, pyramid), Foreman.Reaches(level, pyramid)));
    }
}
