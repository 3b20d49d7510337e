using System.Numerics;

return CrashReport.Guard(() =>
{
    using var host = new Host(new HostOptions { Arguments = args });
    var name = new TextLayout { Text = "qvx", Size = 240, LetterSpacing = -0.035f };
    host.Step = () =>
    {
        host.Canvas.Clear();
        host.Canvas.Background = 0x0A2E3A;
        host.Canvas.Draw(name, Matrix3x2.CreateTranslation(64, 380), Tint.Rgb(0xFFF2DC));
    };
    host.Run();
});
