namespace Corvanta.Accounts;

/// <summary>Three stars on the valance, which light up as the sign-up goes on.</summary>
sealed class ProgressStars(IPlaced page)
{
    readonly Image[] stars =
    [
        .. Enumerable
            .Range(-1, 3)
            .Select(place => page.PutPicture("Star", StudyScenery.DarkStar, at: Canvas.Spot(1618 + 90 * place, 44))),
    ];

    public void Show(int progress)
    {
        foreach (var (place, star) in stars.Index())
        {
            if (place < progress && star.Sprite == StudyScenery.DarkStar)
                star.PunchScale(.5f, .7f, vibrato: 4);
            star.Sprite = place < progress ? StudyScenery.LitStar : StudyScenery.DarkStar;
        }
    }
}
