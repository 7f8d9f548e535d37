namespace Drellix.Game.Net.Messages;

// By which the session itself begins, ends and confirms. Their members travel under their own names.

/// <summary>Begins a session, or goes on with the one of this id.</summary>
public sealed class CSInitSession(string sessionId) : CSMessage
{
    public string sessionId = sessionId;

    public override string GetEvent() => "z_cs_init_session";
}

public sealed class SCInitSession : SCMessage
{
    public const int STATE_NEW_SESSION = 0, STATE_OLD_SESSION = 1;

    public int state;

    public int GetState() => state;

    public override string GetEvent() => "z_sc_init_session";
}

/// <summary>The server wants no more of this session.</summary>
public sealed class SCCloseSession : SCMessage
{
    public int reason;

    public override string GetEvent() => "z_sc_close_session";
}

/// <summary>Confirms the message of this id, in either direction.</summary>
public sealed class CSSCResponse : SCMessage
{
    public bool success;
    public string? message;

    public CSSCResponse()
    {
    }

    public CSSCResponse(string? id, bool success, string message) => (_id, this.success, this.message) = (id, success, message);

    public override string GetEvent() => "cs_sc_response";

    public override void OnData() => ZFutureManager.Instance.OnResponse(this);
}

/// <summary>Shows the server that the game is still there.</summary>
public sealed class ZPing : CSMessage
{
    public override string GetEvent() => "z_ping";
}

public sealed class ZPong : SCMessage
{
    public override string GetEvent() => "z_pong";
}
