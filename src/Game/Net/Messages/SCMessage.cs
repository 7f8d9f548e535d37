namespace Drellix.Game.Net.Messages;

/// <summary>What the game server sends.</summary>
public abstract class SCMessage : ZMessage
{
    public const int Code_Success = 200, Code_ServerFail = 500, Code_ServerTimedOut = 504, Code_LoginFail = 401, Code_CSInvalid = 400;
    public const int Code_AccountLinkFail = 100, Code_AccountAlreadyLinked = 101, Code_TranslateTimedOut = 131;

    /// <summary>It has not done what was asked. With trouble of its own, or without a status, it may have.</summary>
    public static bool IsRefusal(int status) => status is >= Code_CSInvalid and < Code_ServerFail;

    /// <summary>What it does by itself, whether or not somebody has asked for it.</summary>
    public virtual void OnData()
    {
    }
}
