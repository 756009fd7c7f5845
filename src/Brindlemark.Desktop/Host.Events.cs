using static SDL.SDL_EventType;

namespace Brindlemark.Desktop;

public sealed unsafe partial class Host
{
    private static Key KeyFor(SDL_Keycode code, bool isCommand) => code switch
    {
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_A when isCommand => Key.SelectAll,
        SDL_Keycode.SDLK_C when isCommand => Key.Copy,
        SDL_Keycode.SDLK_X when isCommand => Key.Cut,
        SDL_Keycode.SDLK_V when isCommand => Key.Paste,
        _ => Key.Other,
    };

    private void Handle(SDL_Event happening)
    {
        (quickFramesLeft, lastEvent) = (QUICK_FRAMES_AFTER_MOTION, lastFrame);
        switch (happening.Type)
        {
            case SDL_EVENT_QUIT or SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                Device.Current.RequestQuit();
                break;
            case SDL_EVENT_WINDOW_MINIMIZED or SDL_EVENT_WINDOW_HIDDEN:
                SetMinimised(true);
                break;
            case SDL_EVENT_WINDOW_RESTORED or SDL_EVENT_WINDOW_SHOWN or SDL_EVENT_WINDOW_MAXIMIZED:
                SetMinimised(false);
                break;
            case SDL_EVENT_WINDOW_EXPOSED or SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                stage.RedrawAll();
                break;
            case SDL_EVENT_WINDOW_DISPLAY_SCALE_CHANGED:
                window.LimitSize();
                break;
            case SDL_EVENT_WINDOW_FOCUS_LOST:
                stage.Pointer.Cancel();
                break;
            case SDL_EVENT_WINDOW_MOUSE_LEAVE:
                stage.Pointer.LeaveWindow();
                break;
            case SDL_EVENT_MOUSE_MOTION:
                stage.Pointer.Move(OnCanvas(happening.motion.x, happening.motion.y));
                break;
            case SDL_EVENT_MOUSE_BUTTON_DOWN when happening.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.Pointer.Press(OnCanvas(happening.button.x, happening.button.y));
                break;
            case SDL_EVENT_MOUSE_BUTTON_UP when happening.button.Button == SDLButton.SDL_BUTTON_LEFT:
                stage.Pointer.Release(OnCanvas(happening.button.x, happening.button.y));
                break;
            case SDL_EVENT_MOUSE_WHEEL:
                var wheel = happening.wheel;
                stage.Pointer.Wheel(OnCanvas(wheel.mouse_x, wheel.mouse_y), new(wheel.x, -wheel.y));
                break;
            case SDL_EVENT_TEXT_INPUT:
                stage.Type(happening.text.GetText() ?? "");
                break;
            case SDL_EVENT_KEY_DOWN when !happening.key.repeat || stage.Focus is not null:
                HandleKey(happening.key.key, happening.key.mod);
                break;
        }
    }

    private void HandleKey(SDL_Keycode code, SDL_Keymod held)
    {
        if (code == SDL_Keycode.SDLK_F11 || (code == SDL_Keycode.SDLK_RETURN && (held & SDL_Keymod.SDL_KMOD_ALT) != 0))
            window.ToggleFullScreen();
        else if (code is SDL_Keycode.SDLK_PAGEDOWN or SDL_Keycode.SDLK_PAGEUP)
            OnPageKey?.Invoke(code == SDL_Keycode.SDLK_PAGEDOWN ? 1 : -1);
        else
        {
            var isCommand = (held & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
            stage.PressKey(KeyFor(code, isCommand), withShift: (held & SDL_Keymod.SDL_KMOD_SHIFT) != 0);
        }
    }

    private Vector2 OnCanvas(float x, float y) => stage.PixelsToCanvas(new Vector2(x, y) * window.Density);
}
