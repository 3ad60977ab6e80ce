using Sounds = Corvanta.Games.Toybox.TapTheHatGame.TapTheHatAudioDB;

namespace Corvanta.Games.Toybox.TapTheHatGame;

// What the child gets for having caught it.
public sealed partial class TapTheHat
{
    const int BubblesInARow = 6;

    static readonly Vector2 cloudPlace = new(-1.6f, 1.5f);
    static readonly Vector2 presentPlace = new(4.6f, -4);
    static readonly Vector2 picturePlace = new(4.6f, 1.3f);
    static readonly Vector2 numberPlace = new(4.9f, -0.2f);

    // First the letter, then the word around it, and last the picture, out of a present.
    Story ShowWord(Question question)
    {
        var (letter, word) = (question.Wanted, WordOf(question));
        Sounds.SFX_LiquidIdle.Play();
        yield return AskForHero(Wiggle, PointAtHero);
        Sounds.SFX_LiquidIdle.Stop();
        Sounds.SFX_LiquidDrained.Play();
        Hero.Play("spit");

        var cloud = Put("Cloud", new Cloud(colours, Treats.Cloud, new Vector2(4.6f, 1.7f)));
        Sounds.Fantasy_MagicBurstFast.Play();
        cloud.Write(letter.Text);
        yield return cloud.FlyTo(cloudPlace, Hero.Mouth);
        yield return Guide.Finishes();
        yield return cloud.Read(letter.Audio);
        Sounds.SFX_WordSlide.Play();
        cloud.Write(word.Text, letter.Text);
        yield return cloud.Read(word.Audio);
        Hero.Play("idle");

        yield return Wait.For(Unwrap(cloud, word));
        Sounds.Pirate_CloudPoof.Play();
        yield return cloud.FlyBack(Hero.Mouth);
        cloud.Object.Destroy();
    }

    Story Unwrap(Cloud cloud, StandardCurriculumData word)
    {
        var present = Put(
            "Present",
            new SpriteRenderer(Treats.Presents.Random()) { Order = Hopper.InFront + 1 },
            presentPlace
        );
        var ribbon = new Toy(() => Sounds.SFX_Tap.Play());
        present.With(ribbon).Sized(0);
        Sounds.F_F_CorrectRune.Play();
        yield return present.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        yield return Offer(ribbon.Tap(), () => Rustle(ribbon), () => Hand.Tap(present));

        Sounds.Sprint3_Burst.Play();
        Particles.Burst(ParticleKind.Confetti, presentPlace + Vector2.UnitY);
        present.Object.Destroy();
        var picture = Put("Picture", presentPlace);
        picture.PutPicture(word.Image, size: 3.2f, order: Hopper.InFront + 2);
        picture.LocalScale = default;
        Sounds.SFX_SlideUp.Play();
        picture.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        yield return picture.JumpTo(picturePlace, 0.6f, 0.6f);
        Hero.Play("cheer");
        yield return Guide.Finishes();
        yield return cloud.Read(word.Audio);
        Guide.Praise();
        yield return Wait.Seconds(0.9f);
        yield return picture.ScaleTo(0, 0.3f).Eased(Ease.InBack);
        picture.Destroy();
        Hero.Play("idle");
    }

    static Tween Rustle(Toy present)
    {
        Sounds.Genie_In_the_Lamp_Wiggle.Play();
        return present.PunchScale(0.14f, 0.9f, vibrato: 5);
    }

    // One tap, one bubble, one number.
    Story BlowBubbles(Question question)
    {
        var number = Put("Number", new Cloud(colours, Treats.Puff, new Vector2(1.6f, 1.4f)));
        Sounds.SFX_ShellOpen.Play();
        number.Write(question.Wanted.Text);
        yield return number.FlyTo(numberPlace, Hero.Mouth);
        yield return Guide.Finishes();
        yield return number.Read(question.Wanted.Audio);

        var look = Treats.Bubbles.Random();
        List<SpriteRenderer> bubbles = [];
        foreach (var (i, count) in question.Parts.Index())
        {
            yield return i == 0 ? AskForHero(Wiggle, PointAtHero) : AskForHero(PointAtHero);
            Sounds.SFX_BubblesAppear.Play();
            Hero.Play("spit");
            bubbles.Add(Blow(look, count.Text, BubblePlace(i, question.Parts.Count)));
            count.Audio.PlayCurriculum();
            yield return Wait.Seconds(0.35f);
        }

        yield return Wait.Seconds(0.8f);
        Hero.Play("cheer");
        yield return Guide.Finishes();
        yield return number.Read(question.Wanted.Audio);
        yield return Wait.Seconds(0.6f);
        foreach (var bubble in bubbles)
        {
            Sounds.Pirate_CloudPoof.Play();
            Particles.Burst(ParticleKind.Bubbles, bubble.Object.Position.AsVector2());
            bubble.Object.Destroy();
            yield return Wait.Seconds(0.09f);
        }
        yield return number.FlyBack(Hero.Mouth);
        number.Object.Destroy();
        Hero.Play("idle");
    }

    SpriteRenderer Blow(Sprite look, string count, Vector2 place)
    {
        var bubble = Put("Bubble", new SpriteRenderer(look) { Order = Hopper.InFront + 1 }, Hero.Mouth);
        var badge = new Vector2(0.5f, -0.5f);
        bubble.Object.Put("Badge", new SpriteRenderer(Treats.Badge) { Order = Hopper.InFront + 2 }, badge);
        var lettering = bubble.Object.Put("Count", new Lettering(colours, 0.42f, new Vector2(0.5f, 0.42f)), badge);
        lettering.Order = Hopper.InFront + 3;
        lettering.Write(count, taught: "");
        bubble.With(new Toy(() => Sounds.SFX_BubblesAppear.Play()) { Swings = true }).Sized(0.1f);
        bubble.ScaleTo(1, 0.7f).Eased(Ease.OutBack);
        bubble.MoveTo(place, 0.9f).Eased(Ease.OutCubic);
        return bubble;
    }

    // In rows from the top, each in the middle of the screen.
    static Vector2 BubblePlace(int i, int count)
    {
        var (row, column) = Math.DivRem(i, BubblesInARow);
        var inRow = Math.Min(count - row * BubblesInARow, BubblesInARow);
        return new Vector2((column - (inRow - 1) / 2f) * 2, 3 - row * 1.8f);
    }
}
