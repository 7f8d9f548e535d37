/*
 * Checks what an image shows after AvatarPictures.Show: the name of the face or the downloaded
 * address. FakeHost holds a request back until Answer gives it a length, so a test decides when
 * the download ends. Finish then drives the frames of the world until the task is done.
 */
using Drellix.Game.Sdk.SignIn;

namespace Drellix.Game.Tests.Sdk;

public sealed class AvatarPictureTests : IDisposable
{
    readonly World _world = new();
    readonly FakeHost _host = new();
    readonly AvatarPictures _pictures;
    readonly Image _image;

    public AvatarPictureTests()
    {
        _pictures = new AvatarPictures(_world, _host);
        _image = UIRect.Make("Card").Add<Image>("face");
        // Length alone stands for a drawable picture here: 3 bytes can be drawn, 7 cannot.
        _world.Pictures.CanDraw = content => content.Length == 3;
    }

    public void Dispose()
    {
        _pictures.Dispose();
        _world.Dispose();
    }

    /// <summary>
    /// The second and third rows have the drawable length 3, so only their address can turn them
    /// down.
    /// </summary>
    [Theory]
    [InlineData("https://faces.example/1.png", 3, "https://faces.example/1.png")]
    [InlineData("http://faces.example/1.png", 3, "cat")]
    [InlineData("file:///etc/passwd", 3, "cat")]
    [InlineData("https://faces.example/broken.png", 7, "cat")]
    [InlineData("https://faces.example/endless.png", 1 << 20, "cat")]
    public void Only_a_small_whole_picture_from_a_safe_address_takes_the_place_of_the_face(string address, int length, string shown)
    {
        var showing = _pictures.Show(_image, "cat", address);
        _host.Answer(length);
        Finish(showing);
        Assert.Equal(shown, _image.Icon);
    }

    [Fact]
    public void A_slow_picture_does_not_land_on_the_next_player()
    {
        var first = _pictures.Show(_image, "cat", "https://faces.example/1.png");
        // The first request is still unanswered here, so its late answer must not replace this
        // face.
        var second = _pictures.Show(_image, "cat", null);
        _host.Answer(3);
        Finish(first);
        Finish(second);
        Assert.Equal("cat", _image.Icon);
    }

    /// <summary>
    /// A timeout, a failed task and a cancelled one all fail the test.
    /// </summary>
    void Finish(Task task) => Assert.True(SpinWait.SpinUntil(() =>
    {
        _world.Loop.Frames(1);
        return task.IsCompleted;
    }, 60_000) && task.IsCompletedSuccessfully);

    sealed class FakeHost : HttpMessageHandler
    {
        readonly TaskCompletionSource<int> _length = new(TaskCreationOptions.RunContinuationsAsynchronously);

        public void Answer(int length) => _length.SetResult(length);

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            new() { Content = new ByteArrayContent(new byte[await _length.Task]) };
    }
}
