namespace Corvanta.Zadarid;

/// <summary>Tells an object's animator which of several levers it is.</summary>
public sealed class HQMicrogameLever(string _leverNumParam, int _leverNumber) : Component
{
    protected override void OnFirstFrame() => Object.Get<Animator>()?.Set(_leverNumParam, _leverNumber);
}
