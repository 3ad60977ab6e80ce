using Sounds = Corvanta.Games.Toybox.TapTheHatGame.TapTheHatAudioDB;

namespace Corvanta.Games.Toybox.TapTheHatGame;

// What the child gets for having caught it.
public sealed partial class TapTheHat
{
    static readonly Vector2 cloudPlace = new(-1.6f, 1.5f);
    static readonly Vector2 presentPlace = new(4.6f, -4);
    static readonly Vector2 picturePlace = new(3.4f, -1.7f);

    const float TimeToLook = 2;
    const float PictureSize = 3.2f;
    const float FoundSize = 1.1f;

    static readonly Vector2 firstHook = Screen.Spot(700, 90);

    bool hasSecret;
    Toy? present;

    // Nothing else shows that there is something left to do.
    protected override Beat? ShowTask() => hasSecret ? Guide.Say(Moment.Paint) : null;

    // Whatever is in there cannot wait.
    Story Rattle()
    {
        while (true)
        {
            yield return Wiggle();
            yield return Wait.Seconds(Rest);
        }
    }

    // After the chase it looks as if all were done.
    Story AskForSecret()
    {
        hasSecret = true;
        Guide.Say(Moment.Paint);
        var rattling = StartRoutine(Rattle());
        yield return AskForHero(PointAtHero);
        rattling.Stop();
        hasSecret = false;
    }

    // First the letter, then the word around it, and last the picture, out of a present.
    Story ShowWord(Question question)
    {
        var (letter, word) = (question.Wanted, WordOf(question));
        Sounds.SFX_LiquidIdle.Play();
        yield return Wait.For(AskForSecret());
        Sounds.SFX_LiquidIdle.Stop();
        Sounds.SFX_LiquidDrained.Play();
        Hero.Play("spit");

        var cloud = Put("Cloud", new Cloud(colours, Treats.Cloud, new Vector2(4.6f, 1.7f)));
        Sounds.Fantasy_MagicBurstFast.Play();
        cloud.Write(letter.Text);
        yield return cloud.FlyTo(cloudPlace, Hero.Mouth);
        yield return AudioHandler.Reading(StartRoutine(Read(cloud, letter, word)));
        Hero.Play("idle");

        yield return Wait.For(Unwrap(cloud, question));
        Sounds.Pirate_CloudPoof.Play();
        yield return cloud.FlyBack(Hero.Mouth);
        cloud.Object.Destroy();
    }

    static Story Read(Cloud cloud, Item letter, Item word)
    {
        yield return cloud.Read(letter.Audio);
        yield return Wait.Seconds(0.4f);
        Sounds.SFX_WordSlide.Play();
        cloud.Write(word.Text, letter.Text);
        yield return Wait.Seconds(0.4f);
        yield return cloud.Read(word.Audio);
    }

    // Some words are nothing to cheer at.
    Story Unwrap(Cloud cloud, Question question)
    {
        Right();
        yield return Wait.For(OpenPresent());
        var picture = PutFound(question);
        picture.LocalScale = default;
        Sounds.SFX_SlideUp.Play();
        picture.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        yield return picture.JumpTo(picturePlace, 0.6f, 0.6f);
        yield return Guide.Finishes();
        yield return cloud.Read(WordOf(question).Audio);
        yield return Wait.Seconds(TimeToLook);
        yield return HangUp(picture, Done.Count - 1);
    }

    // The picture of a word, or the number that was counted.
    StageObject PutFound(Question question)
    {
        if (IsCounting)
            return PutNumber(question).Object;
        var word = WordOf(question);
        var picture = Put("Picture", presentPlace);
        picture.PutPicture(word.Image, PictureSize, order: Treats.InFront);
        picture.Add(new Toy(() => AudioHandler.PlayAside(word.Audio)));
        return picture;
    }

    // There it is to be seen until the end.
    static Tween HangUp(StageObject found, int place, float seconds = 0.6f)
    {
        found.ScaleTo(FoundSize / PictureSize, seconds);
        return found.MoveTo(firstHook + place * 1.3f * Vector2.UnitX, seconds).Eased(Ease.InOutSine);
    }

    Story OpenPresent()
    {
        var paper = new SpriteRenderer(Treats.Presents.Random()) { Order = Hopper.InFront + 1 };
        var ribbon = new Toy(() => Sounds.SFX_Tap.Play());
        Put("Present", paper, presentPlace).With(ribbon).Sized(0);
        Sounds.F_F_CorrectRune.Play();
        yield return ribbon.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        present = ribbon;
        // The guide knows only hats, and they have nothing to give now.
        Guide.IsHeldBack = true;
        Say(Sounds.Dialogue_OpenPresent);
        yield return OfferOrGoOn(present.Tap(), () => Rustle(present));
        Guide.IsHeldBack = false;

        Sounds.Fantasy_MagicBurstFast.Play();
        Particles.Burst(ParticleKind.Stars, presentPlace + Vector2.UnitY);
        present.Object.Destroy();
        present = null;
    }

    static Tween Rustle(Toy present)
    {
        Sounds.Genie_In_the_Lamp_Wiggle.Play();
        return present.PunchScale(0.14f, 0.9f, vibrato: 5);
    }
}
