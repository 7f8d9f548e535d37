namespace Drellix.Engine.Scenes;

/// <summary>One error stays one error: it is logged with its owner, and the others go on.</summary>
public static class Guard
{
    public static bool Run(Action call) => Run(call, static each => each());

    public static bool Run<T>(T owner, Action<T> call) where T : notnull => Run(owner, call, static (each, work) => work(each));

    /// <summary>Takes along what the work needs besides, so that it can be static.</summary>
    public static bool Run<T, TOther>(T owner, TOther other, Action<T, TOther> call) where T : notnull
    {
        try
        {
            call(owner, other);
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error, owner);
            return false;
        }
    }
}
