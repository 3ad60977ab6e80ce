namespace Corvanta.Stage;

/// <summary>State that one component has all to itself: a copy of the component gets a copy of it.</summary>
public interface IOwnState;
