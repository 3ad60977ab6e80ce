/*
 * Chooses how the panda and the grid answer when the child takes, drops, places or loses blocks.
 * The game reports each event through a method of the coach, which counts how often it happened
 * and answers only at certain counts, with a line through Say, a glow on the grid or a trick. Most
 * counters outlive a cleared board, since BeginAnew resets just stuck and hasSeenLeaves. Fell sets
 * built back to zero, so that the next Stands sees whatever is left as growth.
 */
using Sounds = Corvanta.Games.Animals.PandaTowerGame.PandaTowerAudioDB;

namespace Corvanta.Games.Animals.PandaTowerGame;

public sealed partial class PandaTower
{
    /// <summary>What the panda says about how the child builds. It repeats itself rarely, and never scolds.</summary>
    sealed class Coach(PandaTower game)
    {
        const int OutsideBetweenHints = 4;
        const int MostAboutLanterns = 3;
        const int MostAboutHeight = 2;
        const int MostAboutLeaves = 2;
        const int FallsBeforeTrick = 3;
        const int BigArea = 3;
        /// <summary>
        /// In half cells, so 5 means two and a half cells of air.
        /// </summary>
        const int High = 5;

        const int BlocksToCheer = 5;

        int taken;
        /// <summary>
        /// Begins at one, so the first cheer needs 5 standing blocks and the second 10.
        /// </summary>
        int cheers = 1;
        int outside;
        int closed;
        int drops;
        int touches;
        int columns;
        int stuck;
        float built;
        bool hasSeenLeaves;
        bool hasMetLowerHalf;

        // So often several blocks came down together.
        int Falls => game.Misses;

        /// <summary>The child begins with an empty board again.</summary>
        public void BeginAnew() => (stuck, hasSeenLeaves) = (0, false);

        /// <summary>In the first level, the grid shows twice where a block can go.</summary>
        public void Taken()
        {
            // The level is tested first, so takings in other levels are not counted. The first
            // raises taken to 1 and lights the ground row, the second raises it to 2 and lights
            // free places, the third finds 2 and returns.
            if (game.tower.Number != 1 || taken++ > 1)
                return;
            if (taken == 1)
                game.glow.FirstRow();
            else
                game.glow.FreePlaces(game.pile.Standing);
        }

        /// <summary>A block was let go where it cannot stay.</summary>
        public void Refused(Placed? place)
        {
            if (place == null)
            {
                // The old count decides on the glow and the new one on the words: misses 1, 5 and
                // 9 show the outline, misses 4, 8 and 12 are spoken of.
                if (outside++ % OutsideBetweenHints == 0)
                    game.glow.Outline();
                else if (outside % OutsideBetweenHints == 0)
                    Say(Sounds.Outside);
            }
            else if (Foreman.MeetsLantern(game.tower, place))
            {
                game.SwingLanterns(place);
                // The count goes up even when Say stays silent because AskedNow is null.
                if (closed++ < MostAboutLanterns)
                    Say(Sounds.Closed);
            }
        }

        /// <summary>The child would like to pull them down.</summary>
        public void LeavesTouched()
        {
            // Touches while AskedNow is null do not use up the count.
            if (game.AskedNow != null && touches++ < MostAboutLeaves)
                Say(Sounds.MyLeaves);
        }

        /// <summary>It falls from far above whatever there is.</summary>
        public void Dropped(Placed place)
        {
            // An empty board counts as height 0. Over a highest top of 4, row 9 is far enough and
            // row 8 is not.
            var standing = game.pile.Standing;
            if (
                place.Row - standing.Select(block => block.Top).DefaultIfEmpty(0).Max() >= High
                && drops++ < MostAboutHeight
            )
            {
                if (standing.Count == 0)
                    game.glow.FirstRow();
                else
                    game.glow.FreePlaces(standing);
                Say(standing.Count == 0 ? Sounds.TooHighEmpty : Sounds.TooHigh);
            }
        }

        /// <summary>The tower has changed, and stands.</summary>
        /// <param name="isStuck">With what is left, it cannot reach the leaves.</param>
        public void Stands(List<Placed> standing, bool isStuck)
        {
            var (before, now) = (built, standing.Sum(block => block.Kind.Area));
            // Stored before the return below, so an emptied board leaves 0 to compare with.
            built = now;
            if (standing.Count == 0)
                return;
            // While the shelf still holds blocks, a stuck tower gets no advice, and the cases
            // below are tried instead.
            if (isStuck && game.Stock.Values.All(count => count == 0))
                Advise(AdviceFor(standing));
            else if (!hasSeenLeaves && !standing.Exists(IsUnderLeaves))
            {
                hasSeenLeaves = true;
                game.canopy.Shake();
                game.glow.UnderLeaves();
                Say(Sounds.WrongPlace);
            }
            else if (now > before)
            {
                game.PraiseChild();
                if (standing.Count < BlocksToCheer * cheers)
                    return;
                cheers++;
                game.panda.Play("cheer");
            }
        }

        /// <summary>Answers with a trick for a child whose towers keep falling.</summary>
        /// <param name="isThinColumn">Small blocks had nothing beside them.</param>
        public Trick? Fell(List<Block> fallen, bool isThinColumn)
        {
            built = 0;
            // Comes before Falls is read below, because Falls is the game's own count of misses.
            if (fallen.Count > 1)
                game.Miss(isTold: false);
            // Thin columns 3, 6 and 9 bring this trick. A returned trick replaces the spoken
            // reason.
            if (isThinColumn && ++columns % FallsBeforeTrick == 0)
                return Trick.SmallBlocks;
            if (fallen.Count > 1 && Falls % FallsBeforeTrick == 0)
                return fallen.Exists(block => block.Kind.Area >= BigArea) ? Trick.BigBlocks : Trick.OneSide;
            // Needs at least one fallen block, and the first stands for all.
            Say(ReasonFor(fallen[0]));
            return null;
        }

        // While it still tells what it is all about, nobody cuts it off.
        Beat Say(Sounds line) => game.AskedNow == null ? Wait.Frame : game.Say(line);

        void Advise(Sounds advice)
        {
            var saying = Say(advice);
            if (advice == Sounds.Empty1)
                game.StartRoutine(game.glow.Rise());
            if (advice == Sounds.Empty3)
                game.again.Nudge(200);
            else if (game.next != null)
                game.StartRoutine(game.Stir(saying));
        }

        Sounds AdviceFor(List<Placed> standing)
        {
            var height = standing.Max(block => block.Top);
            // Exactly two cells are missing, the height of a pyramid, and one is built in below
            // the top. In a grid 6 high, that is a tower of 8 half cells.
            var isPointMissing =
                height == (game.tower.Height - 2) * Placed.Halves
                && standing.Exists(block => block.Kind.Shape == BlockShape.Pyramid && block.Top < height);
            stuck++;
            return isPointMissing ? Sounds.Empty4
                : stuck == 1 ? Sounds.Empty1
                : stuck < 3 ? Sounds.Empty2
                : Sounds.Empty3;
        }

        Sounds ReasonFor(Block block)
        {
            if (block.LandedOn?.Own is { IsLowerHalf: true } half)
            {
                if (half.Partner is { } partner && game.shelf.TryGetValue(partner, out var slot))
                {
                    slot.First?.Wobble();
                    // Both halves share one box, so the ghost keeps column and row and changes
                    // just the kind.
                    if (block.LandedOn.Place is { } place)
                        game.ShowGhost(place with { Kind = partner });
                }
                var isKnown = hasMetLowerHalf;
                hasMetLowerHalf = true;
                return isKnown ? Sounds.OtherHalf : Sounds.LowerHalf;
            }
            return block.Own.IsUpperHalf ? Sounds.UpperHalf
                : block.LandedOn?.Own.Shape == BlockShape.Pyramid ? Sounds.Slope
                : Falls == 0 ? Sounds.Wobbly
                : Sounds.Tumbled;
        }

        /// <summary>
        /// Touching edges do not count: column 2 spans half cells 4 to 6, so a block from 3 to 5 is
        /// under it and one from 6 is not. Height plays no part.
        /// </summary>
        bool IsUnderLeaves(Placed block) =>
            game.tower.Leaves.Any(column =>
                block.Column < (column + 1) * Placed.Halves && block.Right > column * Placed.Halves
            );
    }
}
