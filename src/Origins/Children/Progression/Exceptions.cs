/*
 * Names the three ways of calling the progression out of turn; all are InvalidOperationExceptions,
 * so one catch can cover them.
 */
namespace Corvanta.ProgressionSystem;

public sealed class ProgressionSystemNotLoadedException()
    : InvalidOperationException("Operation is invalid because Progression System is not loaded yet.");

public sealed class ProgressionSystemNotStartedException()
    : InvalidOperationException(
        "This operation can only be performed after the Progression System session is started."
    );

public sealed class ProgressionSystemAlreadyStartedException()
    : InvalidOperationException(
        "This operation cannot be performed once the Progression System session has already started."
    );
