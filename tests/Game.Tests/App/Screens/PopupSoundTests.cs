/*
 * Checks that the popup sound plays for a popup that opens without a click shortly before it, and
 * stays silent after one. The test plays the click sound itself, waits the given number of frames
 * and opens the popup.
 */
namespace Drellix.Game.Tests.App.Screens;

public sealed class PopupSoundTests : ScreenWorld
{
    public PopupSoundTests() : base("""
        <View name="Plain" size="400 300"><PlainView/></View>
        <Sound name="ui_popup"><Tone time="0.3" pitch="440"/></Sound> <Sound name="click"><Tone time="0.05" pitch="880"/></Sound>
        """) => World.Project.BindInstance(Trace);

    /// <summary>Frames from a click to the popup; it may also have a jingle, which begins with it.</summary>
    [Theory]
    [InlineData(null, true)]
    [InlineData(20, false)]
    [InlineData(0, false)]
    public void Only_a_popup_that_comes_by_itself_is_heard(int? click, bool isHeard)
    {
        Open("Room");
        World.Loop.Frames(90);
        if (click is { } frames)
        {
            AudioManager.Play2DSfx("click");
            World.Loop.Frames(frames);
        }
        Screens.OpenScreen<A>();
        // The tone lasts 0.3 seconds, so after three frames it is still playing if it was started
        // at all.
        World.Loop.Frames(3);
        Assert.Equal(isHeard, AudioManager.IsSfxPlaying("ui_popup"));
    }
}
