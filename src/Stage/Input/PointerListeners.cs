namespace Corvanta.Stage;

// Each event goes to the object that is hit or, if no running component there listens, to its nearest parent with one.
// A release brings, in this order: released, clicked, dropped on, drag ended.

/// <summary>A pointer came down on it.</summary>
public interface IPressed
{
    void OnPressed(Pointer pointer);
}

/// <summary>The pointer that came down on it was lifted, wherever it is and whatever was switched off since.</summary>
public interface IReleased
{
    void OnReleased(Pointer pointer);
}

/// <summary>A pointer came down on it and was lifted on it, without dragging anything else.</summary>
public interface IClicked
{
    void OnClicked(Pointer pointer);
}

/// <summary>The pointer that came down on it has moved <see cref="Pointer.DragThreshold"/> away.</summary>
public interface IDragBegun
{
    void OnDragBegun(Pointer pointer);
}

/// <summary>In each frame of a drag in which the pointer has moved, the first included.</summary>
public interface IDragged
{
    void OnDragged(Pointer pointer);
}

/// <summary>Its drag is over, wherever the pointer is and whatever was switched off since.</summary>
public interface IDragEnded
{
    void OnDragEnded(Pointer pointer);
}

/// <summary>A drag ended over it. <see cref="Pointer.Dragged"/> was dragged, and is itself never in the way.</summary>
public interface IDroppedOn
{
    void OnDroppedOn(Pointer pointer);
}

/// <summary>A finger or the mouse, pressed or not, is now over it or over something below it in the hierarchy.</summary>
public interface IEntered
{
    void OnEntered(Pointer pointer);
}

/// <summary>The pointer that was over it no longer is.</summary>
public interface IExited
{
    void OnExited(Pointer pointer);
}

/// <summary>The wheel turned over it, by <see cref="Input.Wheel"/>.</summary>
public interface IScrolled
{
    void OnScrolled(Pointer pointer);
}
