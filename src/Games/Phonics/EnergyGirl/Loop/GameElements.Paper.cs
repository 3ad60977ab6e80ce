using Sounds = Corvanta.Dovodizudud.EnergyGirl.EnergyGirlAudioDB.Clips;

namespace Corvanta.Dovodizudud.EnergyGirl;

// What the loop is made of, and how it comes and goes.
public sealed partial class GameElements
{
    /// <summary>From the flies to where the lanterns hang.</summary>
    const float Drop = 10;

    const int GuideCount = 7;
    const float GuidesApart = 13;
    const float FirstGuide = 27;

    /// <summary>Outside the loop, where no lantern covers them.</summary>
    const float GuideRadius = 4.4f;

    readonly List<StageObject> pathGuides = [];
    StageObject loop = null!;
    StageObject flyingPath = null!;
    StageObject pathGuidesAnchor = null!;
    StageObject energyBlastPivot = null!;

    public RingFill PathFill { get; } = new() { Order = Depth.Fill };

    /// <summary>The spark that she throws.</summary>
    public SpriteRenderer EnergyBlast { get; } = new(LoopPaper.Spark) { Order = Depth.Blast };

    /// <summary>A scrap of night before the sun: the word is behind it.</summary>
    public SpriteRenderer DarkArea { get; } = new(LoopPaper.Night) { Order = Depth.DarkArea };

    public Stowaway Stowaway { get; private set; } = null!;

    public bool ShowsGuides { get; private set; }

    /// <summary>Lets the lanterns down from above the stage.</summary>
    public Beat Lower()
    {
        Object.Position = new Vector3(Places.Sun + new Vector2(0, Drop), 0);
        return Object.MoveTo(Places.Sun, 0.9f).Eased(Ease.OutBack);
    }

    public void ShakeEnergyBall()
    {
        Sounds.SFX_EnergyShake.Play();
        DarkArea.ShakeScale(new Vector2(0.08f), 2.2f);
        CurriculumBalls.ForEach(ball => ball.Shake(0.1f, 2.2f));
    }

    public Beat Unfold()
    {
        Sounds.SFX_EnergyScale.Play();
        return flyingPath.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
    }

    public Beat Fold()
    {
        Sounds.SFX_EnergyShrink.Play();
        return flyingPath.ScaleTo(0, 0.5f).Eased(Ease.InBack);
    }

    /// <summary>The spark flies from a hand to a place.</summary>
    public Beat Throw(Vector2 from, Vector2 to)
    {
        Sounds.SFX_EnergyBlast.Play();
        EnergyBlast.Object.Position = new Vector3(from, 0);
        EnergyBlast.Object.Need<LightRibbon>().Gather();
        EnergyBlast.ScaleTo(1, 0.2f);
        return EnergyBlast.JumpTo(to, 0.8f, 0.5f);
    }

    /// <summary>The spark runs once round the loop, and undoes the braid on its way.</summary>
    public Beat RunBlast(float seconds) =>
        Tween
            .Over(
                this,
                seconds,
                share =>
                {
                    energyBlastPivot.LocalAngle = -share * Ring.Whole;
                    (PathFill.Amount, PathFill.Clockwise) = (1 - share, share >= 1);
                }
            )
            .Eased(Ease.Linear);

    /// <summary>The night before the sun is gone, and the lanterns are pulled up.</summary>
    public void Burst()
    {
        Sounds.SFX_Explosion.Play();
        Particles.Burst(ParticleKind.Confetti, Places.Sun);
        Stowaway.Hide(null);
        CurriculumBalls.ForEach(ball => Particles.Burst(ParticleKind.Stars, ball.Object.Position.AsVector2()));
        DarkArea.ScaleTo(0, 0.5f);
        CurriculumBalls.ForEach(ball =>
            ball.MoveBy(new Vector2(0, Drop), 0.6f).Eased(Ease.InQuad).Then(() => ball.Object.IsOn = false)
        );
    }

    /// <summary>Arrows spring up on the way ahead of her, one after the other.</summary>
    public void ShowGuides()
    {
        ShowsGuides = true;
        pathGuidesAnchor.LocalAngle = -EnergyGirl.TotalAmountMoved;
        for (var i = 0; i < GuideCount && EnergyGirl.TotalAmountMoved + i * GuidesApart < Ring.Whole; i++)
            pathGuides[i]
                .ScaleTo(1, 0.2f)
                .Eased(Ease.OutBack)
                .Then(pathGuides[i].ScaleTo(1.35f, 0.2f).Eased(Ease.InOutSine).ThereAndBack().After(0.4f))
                .After(i * 0.1f);
    }

    public void HideGuides()
    {
        ShowsGuides = false;
        foreach (var guide in pathGuides)
        {
            Tweens.Of(guide).Kill();
            guide.ScaleTo(0, 0.2f);
        }
    }

    void PutPaper()
    {
        Stowaway = Object.Put("Stowaway", new Stowaway(DarkArea));
        loop = new StageObject("Loop", Object);
        loop.Put("Night", DarkArea).TurnBy(Ring.Whole, 60).Eased(Ease.Linear).Forever();
        flyingPath = loop.Put("Track", new SpriteRenderer(LoopPaper.Track) { Order = Depth.Track }).Sized(0).Object;
        flyingPath.Put("Fill", PathFill);
        energyBlastPivot = new StageObject("Blast pivot", loop);
        energyBlastPivot.Put("Blast", EnergyBlast).Sized(0).With(new LightRibbon { Order = Depth.Ribbon });
        EnergyBlast.TurnBy(-Ring.Whole, 1).Eased(Ease.Linear).Forever();
        pathGuidesAnchor = new StageObject("Guides", loop);
        pathGuidesAnchor.Add(Cue.Hint(EnergyGirl.Object).While(() => ShowsGuides));
        for (var i = 0; i < GuideCount; i++)
            pathGuides.Add(
                PutMark(pathGuidesAnchor, LoopPaper.Arrow, FirstGuide + i * GuidesApart, GuideRadius).Sized(0).Object
            );
        Array.ForEach(curriculumBallSets, PutLanterns);
        Object.LocalScale = default;
    }

    void PutLanterns(CurriculumDataSet set)
    {
        for (var i = 0; i < set.Count; i++)
        {
            set.EnergyBolts.Add(PutMark(flyingPath, LoopPaper.Star, set.StartOf(i)).Object);
            var ball = Object.Put("Lantern", new CurriculumBall(settings, LoopPaper.Lanterns[i]));
            ball.OnCurriculumBallTapped += HandleTapOnCurriculumBall;
            set.CurriculumBalls.Add(ball);
        }
    }

    static SpriteRenderer PutMark(StageObject parent, Sprite sprite, float degrees, float radius = Ring.Radius)
    {
        var place = Ring.At(degrees, radius);
        var mark = parent.Put(sprite.Name, new SpriteRenderer(sprite) { Order = Depth.Marks }, place);
        mark.Object.LocalAngle = -degrees;
        return mark;
    }
}
