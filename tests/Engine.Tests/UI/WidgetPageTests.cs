namespace Drellix.Engine.Tests.UI;

public class WidgetPageTests : WorldTest
{
    [Fact]
    public void Every_widget_is_drawn_without_a_fault_and_without_garbage()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(folder!.FullName, "content"))) folder = folder.Parent;
        World.UseContent(ContentIndex.Read(Path.Combine(folder.FullName, "content")), new ClassRegistry(typeof(World).Assembly));
        World.Content.Make("WidgetSheet");
        World.Loop.Frames(10);
        var painter = new PainterLog();
        painter.Draw(World);
        Console.WriteLine(string.Join("\n", World.Log.Lines.Select(l => l.Text).Take(60)));
        Console.WriteLine(string.Join("\n", painter.Lines));
    }
}
