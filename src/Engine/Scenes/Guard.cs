namespace Drellix.Engine.Scenes;

/// <summary>One error stays one error: it is logged with its owner, and the others go on.</summary>
public static class Guard
{
    public static bool Run<T>(T owner, Action<T> call) where T : notnull
    {
        try
        {
            call(owner);
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error, owner);
            return false;
        }
    }

    public static bool Run(Action call)
    {
        try
        {
            call();
            return true;
        }
        catch (Exception error)
        {
            Log.Error(error, call);
            return false;
        }
    }
}
