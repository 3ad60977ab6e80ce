namespace Corvanta.Accounts;

/// <summary>Lets a picture on a page answer a child's finger, without being a control that the keys visit.</summary>
sealed class Poke(Action answer) : Component, IPressed
{
    public void OnPressed(Pointer pointer) => answer();
}
