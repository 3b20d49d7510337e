/*
 * Takes a question's texts and callback, and returns without using them.
 */
namespace Qvx.Game;

public class UI_PopUpNewOkOnly : UIBase
{
    public static void createQuestionOkOnly(string header, string msg1Txt, string msg2Txt, Callback? onOk) { }
}
