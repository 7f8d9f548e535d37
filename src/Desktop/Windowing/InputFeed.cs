using System.Diagnostics;
using Drellix.Engine.Input;
using Raylib_cs;

namespace Drellix.Desktop.Windowing;

/// <summary>Reports what mouse and keyboard did since the last frame.</summary>
public sealed class InputFeed(InputState input) : IDisposable
{
    static readonly (KeyboardKey Pressed, Key Key)[] _keys = [.. MakeKeys()];

    /// <summary>Either acts as the finger, so nobody needs to know which of them a left-hander has made the first one.</summary>
    static readonly MouseButton[] _buttons = [MouseButton.Left, MouseButton.Right];

    readonly bool[] _isDown = new bool[_keys.Length];
    readonly PressCount _presses = new();
    readonly Stopwatch _sinceUse = Stopwatch.StartNew();
    Vector2 _pointer;
    bool _isHeld;

    /// <summary>Presses that the system told of and the library has not shown, now and at the frame before.</summary>
    int _unseen, _unseenBefore;

    /// <summary>Seconds since anybody moved the mouse or held a button or key.</summary>
    public double Idle => _sinceUse.Elapsed.TotalSeconds;

    public void Read(Window window)
    {
        ReadPointer(window);
        ReadWheel();
        for (int i = 0; i < _keys.Length; i++) ReadKey(i);
        ReadStrokes();
        ReadLetters();
    }

    public void Dispose() => _presses.Dispose();

    void ReadPointer(Window window)
    {
        var pointer = window.Pointer;
        if (pointer != _pointer || _isHeld) _sinceUse.Restart();
        if (pointer != _pointer)
        {
            _pointer = pointer;
            input.MovePointer(pointer);
        }
        bool isHeld = Array.Exists(_buttons, static button => Raylib.IsMouseButtonDown(button));
        if (isHeld && !_isHeld) input.PressPointer(pointer);
        if (!isHeld && _isHeld) input.ReleasePointer(pointer);
        _isHeld = isHeld;
        ReadQuickClick(window, pointer);
    }

    /// <summary>A click between two frames. The system may be ahead of the library, so a press has a frame to show itself.</summary>
    void ReadQuickClick(Window window, Vector2 pointer)
    {
        _unseen += _presses.Take();
        foreach (var button in _buttons)
            if (Raylib.IsMouseButtonPressed(button)) _unseen--;
        bool isMissed = _unseen > 0 && _unseenBefore > 0;
        if (isMissed && !_isHeld && window.HasFocus && Raylib.IsCursorOnScreen())
        {
            input.PressPointer(pointer);
            input.ReleasePointer(pointer);
        }
        // What was told of late, or is too old to matter.
        if (isMissed || (_unseen < 0 && _unseenBefore < 0)) _unseen = 0;
        _unseenBefore = _unseen;
    }

    void ReadWheel()
    {
        var wheel = Raylib.GetMouseWheelMoveV();
        if (wheel == default) return;
        input.TurnWheel(wheel);
        _sinceUse.Restart();
    }

    /// <param name="place">In the list of keys.</param>
    void ReadKey(int place)
    {
        var (pressed, key) = _keys[place];
        if (Raylib.IsKeyPressed(pressed) || Raylib.IsKeyPressedRepeat(pressed)) input.PressKey(key);
        bool isDown = Raylib.IsKeyDown(pressed);
        // The library tells of a release once, and nobody listens while the window is minimised.
        if (_isDown[place] && !isDown) input.ReleaseKey(key);
        if (isDown) _sinceUse.Restart();
        _isDown[place] = isDown;
    }

    void ReadLetters()
    {
        for (int letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            if (letter <= char.MaxValue) input.Type((char)letter);
    }

    /// <summary>A key that went down and up between two frames looks untouched, but the library has written it down.</summary>
    void ReadStrokes()
    {
        for (int struck = Raylib.GetKeyPressed(); struck != 0; struck = Raylib.GetKeyPressed())
        {
            var pressed = (KeyboardKey)struck;
            if (Raylib.IsKeyDown(pressed) || Raylib.IsKeyReleased(pressed)) continue;
            foreach (var (known, key) in _keys)
            {
                if (known != pressed) continue;
                input.PressKey(key);
                input.ReleaseKey(key);
            }
        }
    }

    static IEnumerable<(KeyboardKey, Key)> MakeKeys()
    {
        for (var key = Key.A; key <= Key.Z; key++) yield return (KeyboardKey.A + (key - Key.A), key);
        for (var key = Key.D0; key <= Key.D9; key++) yield return (KeyboardKey.Zero + (key - Key.D0), key);
        for (var key = Key.D0; key <= Key.D9; key++) yield return (KeyboardKey.Kp0 + (key - Key.D0), key);
        for (var key = Key.F1; key <= Key.F12; key++) yield return (KeyboardKey.F1 + (key - Key.F1), key);
        foreach (var pair in new[]
                 {
                     (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right), (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down),
                     (KeyboardKey.Space, Key.Space), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter), (KeyboardKey.Escape, Key.Escape),
                     (KeyboardKey.Tab, Key.Tab), (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete),
                     (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End), (KeyboardKey.LeftShift, Key.Shift), (KeyboardKey.RightShift, Key.Shift),
                     (KeyboardKey.LeftControl, Key.Control), (KeyboardKey.RightControl, Key.Control),
                     (KeyboardKey.LeftAlt, Key.Alt), (KeyboardKey.RightAlt, Key.Alt),
                 }) yield return pair;
    }
}
