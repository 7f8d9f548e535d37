namespace Drellix.Rascal.Promises;

/// <summary>The screen that opened last lies above the others. It is the one that the back key closes.</summary>
sealed class LastIsOnTop : APromise
{
    public override string? Ask(Career career)
    {
        var screens = career.Device.Screens;
        var upper = screens.CurrentScreen;
        while (upper is not null && screens.GetPreviousScreenOf(upper) is { } lower)
        {
            if (lower.ViewSiblingIndex > upper.ViewSiblingIndex) return $"{lower.GetType().Name} lies above {upper.GetType().Name}, which opened later";
            upper = lower;
        }
        return null;
    }
}
