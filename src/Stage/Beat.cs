/*
 * Gives waits such as StateWait an abstract base to derive from.
 */
namespace Corvanta.Stage;

public abstract class Beat;
