namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>A rim of light that comes up around a feature once it can be tapped.</summary>
public sealed class HomeRoomFeatureOutlineComponent(SpriteRenderer? whiteOutline, SpriteRenderer? colorOutline = null)
    : Component
{
    const float Seconds = 0.325f;

    public static void FadeSprite(SpriteRenderer? sprite, float alpha, float duration) =>
        sprite?.FadeTo(alpha, duration);

    public void ShowOutline(bool playAudio)
    {
        FadeBoth(1, Seconds);
        if (playAudio)
            HomeroomAudioDB.NAME.SFX_HighlightFeatures.Play();
    }

    protected override void OnCreated() => FadeBoth(0, 0);

    void FadeBoth(float alpha, float seconds)
    {
        FadeSprite(whiteOutline, alpha, seconds);
        FadeSprite(colorOutline, alpha, seconds);
    }
}
