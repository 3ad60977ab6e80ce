using Sounds = Corvanta.Games.Codes.Rubbish.RubbishAudioDB;

namespace Corvanta.Games.Codes.Rubbish;

// Some bins come without a sign. The child has heard what they eat, and hangs the signs on when they are full.
public sealed partial class TidyIsland
{
    Story HangSigns(SortingQuestion question)
    {
        yield return Wait.Seconds(0.8f);
        List<Label> labels = [];
        yield return board.ShowLabels(
            GameUtils.ShuffleList(question.Wishes.Select(wish => wish.Value)),
            (value, place) =>
            {
                var label = new Label(value, place, Name, Hang);
                labels.Add(label);
                return label;
            }
        );
        speech.Say("what_trash_did_you_put_into_this_bin");
        Invite();
        while (labels.Count > 0)
        {
            var left = labels.Count;
            yield return Offer(Wait.Until(() => labels.Count != left), () => ShowSign(labels[0]));
            Hand.Hide();
        }
        board.GoUp();

        void Name(Label label) => speech.SayAside(label.Value);

        void Invite() => labels.ForEach(label => label.DropTarget = BinOf(label).Object);

        bool Hang(Label label)
        {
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
            label.Object.Destroy();
            bin.PutSign(Flotsam.SignOf(label.Value));
            bin.Cheer();
            return true;
        }

        TalkingBin BinOf(Label label) =>
            bins[question.Wishes.Index().First(wish => wish.Item.Value == label.Value).Index];
    }

    Beat ShowSign(Label label)
    {
        speech.SayAside("this_is_the_picture_we_need_place_it_on_the_front_of_the_bin");
        return Hand.Drag(label, ((StageObject)label.DropTarget!).Position.AsVector2() + Vector2.UnitY);
    }
}
