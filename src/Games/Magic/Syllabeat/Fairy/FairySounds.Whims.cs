using Sounds = Corvanta.Dovodizudud.Syllabeat.SyllabeatAudioData.NAME;

namespace Corvanta.Dovodizudud.Syllabeat;

// What a word does to the fairy.
public sealed partial class FairySounds
{
    Whim WhimFor(int number) =>
        number == 0 ? new Whim(this, number)
        : number == Words.Count - 1 ? new HighSpirits(this, number)
        : number == 1 ? new Growth(this, number)
        : new Whim(this, number);

    /// <summary>Mostly nothing: she stands on her mushroom, and is glad in the end.</summary>
    class Whim(FairySounds game, int number)
    {
        static readonly Sounds[] praises = [Sounds.GoodJob1, Sounds.GoodJob2, Sounds.GoodJob3];

        protected FairySounds Game => game;

        /// <summary>She says what there is to do.</summary>
        public virtual Story Begin()
        {
            yield return game.Introduce(number);
        }

        /// <param name="share">Of the word's sounds, with this one.</param>
        public virtual void SendSound(float share) { }

        /// <summary>All flowers are in bloom.</summary>
        public virtual Story Wonder()
        {
            yield break;
        }

        /// <summary>The picture has its colours back.</summary>
        public virtual Story End()
        {
            yield return game.Say(praises[number % praises.Length], insteadOf: Moment.Right);
        }
    }

    // Her own magic gets into her, and her mushroom gives way.
    sealed class Growth(FairySounds game, int number) : Whim(game, number)
    {
        readonly Fairy fairy = game.fairy;
        readonly SpriteRenderer mushroom = game.mushroom;

        public override void SendSound(float share)
        {
            Sounds.PopIn.Play();
            fairy.Grow(share);
            fairy.MoveTo(Vector2.Lerp(BirchWood.FairyPlace, BirchWood.FairyPressed, share), 0.45f).Eased(Ease.OutBack);
            mushroom.ScaleTo(Vector2.Lerp(Vector2.One, BirchWood.Pressed, share), 0.45f).Eased(Ease.OutBack);
        }

        public override Story Wonder()
        {
            yield return Game.Say(Sounds.TooBig);
        }

        // It flings her up, and the magic is out.
        public override Story End()
        {
            Sounds.Boing.Play();
            mushroom.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
            Particles.Burst(ParticleKind.Stars, fairy.Middle);
            fairy.Grow(0);
            fairy.Flutter();
            yield return fairy.JumpTo(BirchWood.FairyPlace, 2.2f, 0.9f);
            yield return Wait.For(base.End());
        }
    }

    // For the last word she dances: whoever wants to hear a sound has to catch her.
    sealed class HighSpirits(FairySounds game, int number) : Whim(game, number)
    {
        int perch;

        public override Story Begin()
        {
            Flit();
            yield return Game.Say(Sounds.CatchMe);
        }

        public override void SendSound(float share) => Flit();

        Tween Flit()
        {
            perch = (perch + 1) % BirchWood.Perches.Count;
            Sounds.Ending.Play();
            return Game.fairy.FlyTo(BirchWood.Perches[perch], 0.7f);
        }
    }
}
