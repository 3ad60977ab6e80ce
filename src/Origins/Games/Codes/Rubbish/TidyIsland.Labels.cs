/*
 * Lets the child hang the missing signs, once Sort has seen all the rubbish of a question without
 * labels put away. HangSigns has the board make a label for each wish not yet noted as hung, then
 * asks for one bin after the other until the list of labels is empty. Hang judges each drop; only
 * a right one shortens the list, which is what the loop waits for.
 */
using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// Some bins come without a sign. The child has heard what they eat, and hangs the signs on when they are full.
public sealed partial class TidyIsland
{
    /// <summary>
    /// The key under which a hung sign is noted. PutBinFor asks for the same key, and then shows
    /// the sign openly from the start.
    /// </summary>
    static string Hanging(string value, SortingQuestion question) => $"{question.Id} {value}";

    Story HangSigns(SortingQuestion question)
    {
        yield return Wait.Seconds(0.8f);
        List<Label> labels = [];
        yield return board.ShowLabels(
            GameUtils.ShuffleList(
                question.Wishes.Select(wish => wish.Value).Where(value => !HasDone(Hanging(value, question)))
            ),
            (value, place) =>
            {
                var label = new Label(value, place, Name, Hang);
                labels.Add(label);
                return label;
            }
        );
        Invite();
        followUp = () => speech.Say("what_trash_did_you_put_into_this_bin");
        while (labels.Count > 0)
        {
            // One after the other steps forward, and is spoken of.
            var (left, asked) = (labels.Count, labels.MinBy(label => BinOf(label).Mouth.X)!);
            bins.ForEach(bin => bin.Step(isForward: bin == BinOf(asked)));
            followUp();
            yield return Offer(Wait.Until(() => labels.Count != left), () => ShowSign(asked));
            Hand.Hide();
        }
        followUp = null;
        bins.ForEach(bin => bin.ScaleTo(1, 0.3f));
        board.GoUp();

        void Name(Label label) => speech.SayAside(label.Value);

        // Has to follow ShowLabels, which fills the list. ShowSign relies on the target being set.
        void Invite() => labels.ForEach(label => label.DropTarget = BinOf(label).Object);

        bool Hang(Label label)
        {
            // Dropped beside all the bins: refused, but not counted as a miss.
            if (bins.Find(bin => bin.IsBelow(label.Place)) is not { } bin)
                return false;
            if (bin != BinOf(label))
            {
                Miss(isTold: false);
                bin.Refuse();
                return false;
            }
            Hit();
            Sounds.Sticks.Play();
            labels.Remove(label);
            Note(Hanging(label.Value, question));
            label.Object.Destroy();
            bin.PutSign(Flotsam.SignOf(label.Value));
            bin.Cheer();
            return true;
        }

        // Goes from the value to its wish, and from the wish to the bin of that type. Both must
        // exist: First throws without a wish.
        TalkingBin BinOf(Label label) =>
            bins.Find(bin => bin.Type == question.Wishes.First(wish => wish.Value == label.Value).Bin)!;
    }

    Beat ShowSign(Label label)
    {
        speech.SayAside("this_is_the_picture_we_need_place_it_on_the_front_of_the_bin");
        return Hand.Drag(label, ((StageObject)label.DropTarget!).Position.AsVector2() + Vector2.UnitY);
    }
}
