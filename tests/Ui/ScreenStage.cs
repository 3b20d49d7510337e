using Qvx.Assets;

namespace Qvx.Tests.Ui;

/// <summary>The game without a window and without a scene, and screens on art that is made from nothing but what they rely on.</summary>
public abstract class ScreenStage
{
    readonly Host host = new(new HostOptions { HasWindow = false });

    protected ScreenStage()
    {
        GameStatics.reset();
        _ = new GameLoop(host);
        run(1);
        PlayerManager.instance.getFirstPlayer().setKeyboard();
        GameSpeed.speed = 0;
    }

    /// <summary>Each row with its frames and children; buttons are as large as they say, "[yesBtn]" at their place in the list.</summary>
    protected static void draw(params (ModelFlashAnimation Row, int Frames, string Children)[] rows)
    {
        foreach (var rowsOfOne in rows.GroupBy(row => row.Row.modelFla!))
        {
            var document = new Document(rowsOfOne.Key);
            foreach (var (row, frames, children) in rowsOfOne)
            {
                var rowsOfContract = $"{row.id} {frames}\n  {children.Replace(" ", "\n  ")}";
                new Placeholder(document).Draw(row.id!, Contracts.Read(new StringReader(rowsOfContract))[0].Contract);
                var buttons = document.Get(row.id!).Parts.Where(part => part.Clip?.EndsWith("Btn") == true).ToArray();
                for (var i = 0; i < buttons.Length; i++)
                {
                    buttons[i].At(0, 100 * i);
                    document.Get(buttons[i].Clip!).Put(new Sketch(Outline.Bar(0, 0, 200, 50), Palette.Cream));
                }
            }
            KarvoskFlashManager.getInstance().metaFlaGroup.getMetaFlaFromModel(rowsOfOne.Key)!.use(document.Build());
        }
    }

    protected void run(int steps) => host.RunSteps(steps);

    protected void press(Key key, int steps = 1)
    {
        Input.Send(key, true);
        run(steps);
        Input.Send(key, false);
        run(1);
    }

    protected void press(Pad pad, PadButton button)
    {
        Input.Send(pad, button, true);
        run(1);
        Input.Send(pad, button, false);
        run(1);
    }

    protected void point(float x, float y)
    {
        Input.SendMouse(x, y);
        // the step after the next one tells what lies there
        run(3);
    }

    protected void click(float x, float y)
    {
        point(x, y);
        Input.Send(MouseButton.Left, true);
        run(2);
        Input.Send(MouseButton.Left, false);
        run(2);
    }
}
