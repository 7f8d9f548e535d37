/*
 * On creation the terms become texts and are queued in order; ShowScript then takes them from the
 * front and hands one at a time to the type writer. The first line waits for a tap or a call of
 * ShowScript. A tap first tries to finish the line being typed, and moves on when Skip reports
 * that there was nothing to finish. One more call after the last line ends the dialog and runs
 * OnDialogFinish.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Somebody speaks, line by line and letter by letter. A tap finishes a line or begins the next one.</summary>
public sealed class TypeWriterDialog : Component
{
    const string CharacterTypeSfx = "ui_type_writer";

    [Setting] TypeWriter _typer;
    [Setting("As high as the line in it.")] UIRect _box;
    [Setting("Terms of the lines, in their order.", Names = "Term")] string[] _localizeKeys = [];
    [Setting("The lines stand there themselves, not as terms.")] bool _useKeyAsStraightString;
    [Setting("What happens once after the last line.")] public Calls OnDialogFinish { get; private set; } = new();

    /// <summary>
    /// Lines that have not begun yet. The key stays beside the text so that AlterDialogLine can
    /// find its line.
    /// </summary>
    readonly List<(string Key, string Text)> _dialogueLines = [];
    bool _isDialogFinish;

    public bool IsTyping => _typer.IsTyping;

    public float BoxHeight => _box.Size.Y;

    /// <summary>Nothing is left to say.</summary>
    public bool IsDialogEmptyLines => _dialogueLines.Count == 0 && !IsTyping;

    /// <summary>How many lines have begun.</summary>
    public int LinePassed { get; private set; }

    public void OnClick_HandlePrintOrSkip()
    {
        if (!_typer.Skip()) ShowScript();
    }

    public void ShowScript()
    {
        if (_isDialogFinish) return;
        if (_dialogueLines.Count == 0)
        {
            // Set before the calls run, so that a ShowScript from within them, or a later tap,
            // does not run them again.
            _isDialogFinish = true;
            OnDialogFinish.Run();
            return;
        }
        LinePassed++;
        _typer.Type(_dialogueLines[0].Text);
        _dialogueLines.RemoveAt(0);
    }

    /// <summary>Fills the places of a line that waits for its turn.</summary>
    public void AlterDialogLine(string key, params string[] fixesString)
    {
        // A line that has begun has left the list and is out of reach here. The filled text
        // replaces the pattern, so a second call for the same key works on the result of the
        // first.
        for (int i = 0; i < _dialogueLines.Count; i++)
            if (_dialogueLines[i].Key == key) _dialogueLines[i] = (key, string.Format(_dialogueLines[i].Text, fixesString));
    }

    protected override void OnCreated()
    {
        foreach (string key in _localizeKeys)
        {
            string text = _useKeyAsStraightString ? key : LocalizationManager.GetTranslation(key);
            if (!string.IsNullOrEmpty(text)) _dialogueLines.Add((key, text));
        }
        _typer.OnLetter.Add(() => AudioManager.Play2DSfx(CharacterTypeSfx));
    }
}
