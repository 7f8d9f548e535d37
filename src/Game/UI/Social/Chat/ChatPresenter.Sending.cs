/*
 * Sends the player's lines one at a time and asks for translations one at a time. Typed text and
 * picked emojis meet in Send, which shows the line at once as Sending and queues its request in
 * _outbox; SendNext takes the next one after the last was answered or timed out. Translate keeps
 * its line in _translating until OnTranslated, its timer or EndTranslation clears it. Finished
 * texts stay in _translations, from which LineOf fills lines that are built again.
 */
namespace Drellix.Game.UI.Social;

// What the player writes, and translations of what others write.

public sealed partial class ChatPresenter
{
    /// <summary>Seconds for a translation.</summary>
    const float TranslationTime = 2;

    /// <summary>One after the other, since an answer does not say to which line it belongs.</summary>
    readonly Queue<(ChatLine Line, RCSMessage Request)> _outbox = [];

    /// <summary>By the text. The lines come anew when another window has covered the chat.</summary>
    readonly Dictionary<string, string> _translations = [];

    /// <summary>
    /// Set while a request is under way; SendNext returns at once then, and End clears it.
    /// </summary>
    bool _isSending;
    ChatLine? _translating;

    /// <summary>
    /// The id goes out as the content of an ordinary line, and LineOf finds its picture by it.
    /// </summary>
    public void SendEmoji(string id)
    {
        ShowEmojis(false);
        Send(id);
    }

    public void Translate(ChatLine line)
    {
        if (_translating is not null)
        {
            ToastManager.Say(ScriptLocalization.chat_translating);
            return;
        }
        if (line.translateState != CellTranslateType.None || line.messageString.Length == 0 || !network.Connected) return;
        _translating = line;
        line.translateState = CellTranslateType.Translating;
        View.ChatScroll.Refresh();
        string language = LocalizationManager.CurrentLanguageCode;
        // A code longer than two characters is cut to its last two: "zh-TW" goes out as "TW", "en"
        // as it is.
        network.SendMessage(new CSTranslateMessage(line.messageString, language.Length > 2 ? language[^2..] : language));
        // Nothing stops this timer when the answer comes, so it looks whether its line is still
        // the one waiting; otherwise it would end the translation of another line begun meanwhile.
        View.Later(Wait.RealSeconds(TranslationTime), () =>
        {
            if (_translating != line) return;
            EndTranslation();
            ToastManager.Say(ScriptLocalization.server_timedout);
        });
    }

    void OnTranslated(TranslateChatCellCompletedSignal signal)
    {
        if (_translating is not { } line) return;
        string text = signal.TranslatedContent.Trim();
        if (text.Length == 0 || signal.Status == SCMessage.Code_TranslateTimedOut)
        {
            EndTranslation();
            if (text.Length > 0) ToastManager.Say(ScriptLocalization.server_timedout);
            return;
        }
        // Cleared here and not by EndTranslation, which would set the state of the line back to
        // None.
        _translating = null;
        line.SetTranslation(text);
        _translations[line.original] = text;
        View.ChatScroll.Change(line);
    }

    void EndTranslation()
    {
        if (_translating is not { } line) return;
        _translating = null;
        line.translateState = CellTranslateType.None;
        View.ChatScroll.Refresh();
    }

    /// <summary>Not in the list of conversations, and not before one has opened.</summary>
    bool CanSend => IsRoom || (!IsInbox && _conversationID.Length > 0);

    void SendText()
    {
        // Asked before the field is emptied, so the text stays there when it cannot be sent.
        if (!CanSend) return;
        string text = View.InputField.Text.Trim();
        View.InputField.Text = "";
        ShowWhetherToSend();
        if (text.Length > 0) Send(text);
    }

    void ShowWhetherToSend() => View.ButtonSend.IsOff = string.IsNullOrWhiteSpace(View.InputField.Text);

    void Send(string content)
    {
        if (!CanSend) return;
        var own = new ChatMessage
        {
            Code = player.GetUserCode(),
            Name = player.GetUserDisplayName(),
            AvatarID = player.GetPlayerAvatarID(),
            DateCreated = TimeUtils.GetCurrentTimestampInSeconds() * 1000,
        };
        var line = LineOf(own, content);
        (line.isMine, line.sendState) = (true, CellSentType.Sending);
        View.ChatScroll.Add(line);
        // The request is built now, with the room or conversation of this moment, so it still goes
        // there if the player moves on while it waits.
        _outbox.Enqueue((line, IsRoom
            ? new CSEvtSendChatMessage { Type = _shown.Room, Content = content }
            : new CSEvtSendInbox { ConversationID = _conversationID, ReceiverCode = _shown.Code, MessageContent = content }));
        SendNext();
    }

    void SendNext()
    {
        if (_isSending || !_outbox.TryDequeue(out var next)) return;
        _isSending = true;
        network.SendMessageWithResponse<SCMessage>(next.Request, reply =>
        {
            // Until a login has set it the clock here may run ahead, and the server's copy of the line would seem to be an older one.
            if (reply.ts > 0) next.Line.date = Math.Min(next.Line.date, reply.ts);
            End(reply switch
            {
                SCEvtSendChatMessage room => room.Status,
                SCEvtSendInbox inbox => inbox.StatusCode,
                _ => SCMessage.Code_ServerFail,
            });
        }, () => End(SCMessage.Code_ServerTimedOut));

        void End(int status)
        {
            // Must come before SendNext below, which would otherwise return and leave the queue
            // standing. A failed line is marked Error and not queued again; the next one goes out
            // all the same.
            _isSending = false;
            next.Line.sendState = status == SCMessage.Code_Success ? CellSentType.Sent : CellSentType.Error;
            if (View.IsAlive()) View.ChatScroll.Refresh();
            SendNext();
        }
    }
}
