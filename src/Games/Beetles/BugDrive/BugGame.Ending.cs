using Sounds = Corvanta.Games.Beetles.BugDriveGame.BugDriveAudioDB;

namespace Corvanta.Games.Beetles.BugDriveGame;

// With the friend at the other end.
public abstract partial class BugGame
{
    Story GoHome()
    {
        bug.Draggable = false;
        ahead = atHome;
        var beside = maze.Way[^2];
        bug.GoTo(beside);
        yield return Wait.Until(() => bug.At == beside);
        Sounds.SFX_BugReached.Play();
        yield return Wait.All(bug.Play("hello"), friend.Play("hello"));
        yield return Thank();
    }

    // From the middle of the view: the friends are seen below it.
    static readonly Vector2 cardPlace = new(0, 2.65f);

    // Over the picture, and not over the word that is being read.
    static readonly Vector2 onPicture = new(0, 1.4f);

    // A picture that begs to be tapped, and then the word in which the letter is heard.
    private protected Story ShowWord()
    {
        var word = WordOf(question);
        var spring = new Springy();
        var touch = new Tappable { Tapped = { () => spring.Nudge(), () => Sounds.SFX_Tap.Play() } };
        var card = Put(
                "Card",
                new SpriteRenderer(BugProps.Card) { Order = CardOrder },
                view.Object.Position.AsVector2() + cardPlace
            )
            .With(spring)
            .With(touch);
        if (word.Image != null)
            new StageObject("Picture", card.Object) { LocalPosition = new Vector3(0, 0.5f, 0) }.PutPicture(
                word.Image,
                3,
                order: CardOrder + 1
            );
        var text = new TextRenderer(word.Text, 1) { Order = CardOrder + 1, Colour = colours.TextNormalColor };
        var line = card.Object.Put("Word", text, new Vector2(0, -1.8f));
        line.Object.LocalScale = default;
        card.Object.LocalScale = default;
        Sounds.SFX_PopUp.Play();
        yield return card.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        var begging = card.ScaleTo(1.07f, 0.5f).ThereAndBack().Forever();
        Guide.Say(Moment.Paint);
        yield return LeaveToChild(touch.Tap(), () => Hand.Tap(card));
        begging.Complete();
        line.ScaleTo(1, 0.4f).Eased(Ease.OutBack);
        yield return Wait.Seconds(LightUpLetter(text, word.Text) + 0.3f);
        text.ChangeColor(colours.TextNormalColor);
        Sounds.SFX_Word_Slide_Down.Play();
        yield return line.DoAudioHighlight(word.Audio, text, colours.TextHighlightColor, colours.StrokeHighlightColor);
        Sounds.SFX_Win.Play();
        Sounds.SFX_Victory_Trimmed.Play();
        Particles.Burst(ParticleKind.Stars, card.Object.Position.AsVector2() + onPicture);
        yield return Wait.Seconds(1.6f);
        Sounds.SFX_WipeOff.Play();
        yield return card.MoveBy(new Vector2(0, 11), 0.4f).Eased(Ease.InBack);
        card.Object.Destroy();
    }

    // What was on the leaves shines where it stands in the word, for as long as it is heard.
    float LightUpLetter(TextRenderer text, string word)
    {
        var place = word.IndexOf(question.Wanted.Text, StringComparison.OrdinalIgnoreCase);
        if (place >= 0)
            text.ChangeChunkColor(place, question.Wanted.Text.Length, colours.Skill1Color);
        // A whole word is read next.
        return Math.Max(0.5f, question.Wanted.Text == word ? 0 : question.Wanted.Audio.PlayCurriculum());
    }

    // A turn or two on the spot, and then they leave together, over all that was on their way.
    Story Dance()
    {
        Sounds.Audio_BGM.FadeOut(0.3f);
        Sounds.SFX_Victory.Play();
        Sounds.SFX_DancingStart.Play();
        Sounds.SFX_BugDance.Play();
        Particles.Burst(ParticleKind.Confetti, friend.Object.Position.AsVector2());
        for (var turn = 0; turn < Turns; turn++)
        {
            bug.JumpUp(0.8f, 0.5f);
            bug.TurnBy(360, 0.5f);
            friend.TurnBy(-360, 0.5f);
            yield return friend.JumpUp(0.8f, 0.5f);
        }
        following!.Stop();
        Sounds.SFX_BugWaving.Play();
        yield return Wait.For(dressing.Ferry is { } ferry ? RideOff(ferry) : FlyOff());
    }

    Story FlyOff()
    {
        const float seconds = 5;
        var middle = view.Object.Position.AsVector2();
        bug.Play("munch");
        bug.Fly(middle, start: 0, seconds);
        friend.Fly(middle, start: 0.25f, seconds);
        for (var time = 0f; time < seconds; time += 0.5f)
        {
            Particles.Burst(ParticleKind.Hearts with { Burst = 2 }, bug.Object.Position.AsVector2());
            yield return Wait.Seconds(0.5f);
        }
    }

    // Somebody big comes by, and there is room on her back.
    Story RideOff(Puppet puppet)
    {
        var middle = view.Object.Position.AsVector2();
        var ferry = Put("Ferry", new Actor(puppet) { Order = 30, HasShadow = false }, middle - new Vector2(13, 0));
        ferry.Sized(1.7f).Object.LocalAngle = -4;
        ferry.TurnTo(5, 0.8f).Eased(Ease.InOutSine).ThereAndBack().Forever();
        yield return ferry.MoveTo(middle - 0.6f * Vector2.UnitY, 1.7f).Eased(Ease.OutSine);
        Sounds.SFX_BugReached.Play();
        yield return Wait.All(
            bug.Ride(ferry.Object, new Vector2(-1.5f, 0.7f)),
            friend.Ride(ferry.Object, new Vector2(0.6f, 0.9f))
        );
        Particles.Burst(ParticleKind.Hearts, ferry.Object.Position.AsVector2() + 2 * Vector2.UnitY);
        ferry.PunchScale(new Vector2(0.05f, -0.08f), 0.6f, vibrato: 4);
        bug.Play("hello");
        friend.Play("hello");
        yield return ferry.MoveBy(new Vector2(15, 1.5f), 3.6f).Eased(Ease.InSine);
    }
}
